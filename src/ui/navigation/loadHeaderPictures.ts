import { Assets } from "@react-navigation/elements";
import { Asset } from "expo-asset";

/** In the browser the arrow that leads back is a file; without it whoever has lost the network sees none. */
export const loadHeaderPictures = () => Asset.loadAsync(Assets);
