export { type ApisState, apisSlice } from "./apisSlice";
export type { ApisContactDetails, ApisContactRequest } from "./records/ApisContactRequest";
export type { ApisInformation, ApisSubmitRequest } from "./records/ApisSubmitRequest";
export type { FirstNightAddress } from "./records/FirstNightAddress";
