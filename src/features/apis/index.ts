export { type ApisState, apisSlice, keepApisOfBookings } from "./apisSlice";
export type { ApisContactDetails, ApisContactRequest } from "./records/ApisContactRequest";
export type { ApisInformation, ApisSubmitRequest } from "./records/ApisSubmitRequest";
export type { FirstNightAddress } from "./records/FirstNightAddress";
