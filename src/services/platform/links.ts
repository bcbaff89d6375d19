import { Linking } from "react-native";
import { isAllowedAddress } from "./linkSchemes";

export { getScheme, isAllowedAddress } from "./linkSchemes";

export const canOpenAddress = async (address: string): Promise<boolean> =>
  isAllowedAddress(address) && Linking.canOpenURL(address);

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

/** A build setting as an absolute address, which it has to be on phones already. */
export const resolveAddress = (address: string): string => address;
