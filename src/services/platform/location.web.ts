import type * as phone from "./location";

/** The browser has read the position when it was allowed to, and needn't do so again. */
const MAXIMUM_AGE_IN_MILLISECONDS = 10_000;

export const getUserLocation: typeof phone.getUserLocation = () =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      // It isn't an error to those who record it.
      ({ message }) => reject(new Error(message || "The position can't be found out")),
      { maximumAge: MAXIMUM_AGE_IN_MILLISECONDS },
    ),
  );
