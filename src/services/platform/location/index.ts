export { getUserLocation, type UserLocation } from "./getUserLocation";
