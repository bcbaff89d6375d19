import { Vibration } from "react-native";

/** Once and shortly; iOS has only one length. */
export const vibrate = (): void => Vibration.vibrate(100);
