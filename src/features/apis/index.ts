export type { ApisContactDetails, ApisContactRequest } from "./ApisContactRequest";
export type { ApisInformation, ApisSubmitRequest } from "./ApisSubmitRequest";
export { type ApisState, apisSlice } from "./apisSlice";
export type { FirstNightAddress } from "./FirstNightAddress";
