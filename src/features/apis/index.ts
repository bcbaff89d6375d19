export { type ApisState, apisSlice, keepApisOfBookings } from "./apisSlice";
