import type * as phone from "./resolveAddress";

/** In the browser a setting may be a path below the app's own host. */
export const resolveAddress: typeof phone.resolveAddress = (address) =>
  address && new URL(address, window.location.origin).href;
