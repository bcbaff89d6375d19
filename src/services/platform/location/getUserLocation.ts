import { getCurrentPositionAsync } from "expo-location";

export interface UserLocation {
  latitude: number;
  longitude: number;
}

/** One reading of the device's position. Never asks for the permission, but fails without it. */
export const getUserLocation = async (): Promise<UserLocation> =>
  (await getCurrentPositionAsync()).coords;
