import { Asset } from "expo-asset";

/** The pictures on the cards. */
export const cardPictures: Record<"appIcon" | "tsaPreCheck", number> = {
  appIcon: require("@/images/appIcon.png"),
  tsaPreCheck: require("@/images/tsaPreCheck.png"),
};

export const loadCardPictures = () => Asset.loadAsync(Object.values(cardPictures));
