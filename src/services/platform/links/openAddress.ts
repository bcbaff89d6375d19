import { Linking } from "react-native";
import { isAllowedAddress } from "./isAllowedAddress";

/** Hands the address to whatever the device opens it with. A refusal stays without notice. */
export const openAddress = (address: string): void => {
  if (isAllowedAddress(address)) Linking.openURL(address).catch(() => {});
};
