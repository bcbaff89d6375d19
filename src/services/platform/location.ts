import { getCurrentPositionAsync } from "expo-location";

export interface UserLocation {
  latitude: number;
  longitude: number;
}

/**
 * One reading of the device's position. Never asks for the permission, but fails without it. When the
 * device's location is switched off, Android may ask the user to switch it on.
 */
export const getUserLocation = async (mayAskToSwitchOn: boolean): Promise<UserLocation> =>
  (await getCurrentPositionAsync({ mayShowUserSettingsDialog: mayAskToSwitchOn })).coords;
