/*
 * Asks the system only about allowed addresses; for others the answer is false at once.
 */
import { Linking } from "react-native";
import { isAllowedAddress } from "./isAllowedAddress";

export const canOpenAddress = async (address: string): Promise<boolean> =>
  isAllowedAddress(address) && Linking.canOpenURL(address);
