import { Linking } from "react-native";
import { isAllowedAddress } from "./isAllowedAddress";

/** Hands the address to whatever the device opens it with; resolves with whether that worked. */
export const openAddress = async (address: string): Promise<boolean> => {
  if (!isAllowedAddress(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
};
