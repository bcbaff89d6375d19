import type * as phone from "./appLinks";
import { logError } from "./logging";

const PARAMETER = "link";
const STORAGE_KEY = "launchLink";

/** A link is carried out also where the browser refuses to store it. */
const withStorage = <Result>(use: (storage: Storage) => Result): Result | null => {
  try {
    return use(sessionStorage);
  } catch (error) {
    logError({ functionName: "appLinks>withStorage", error });
    return null;
  }
};

/**
 * Stands in the page's address as `?link=`. A page that is loaded again gets it only while it hasn't been
 * carried out.
 */
export const getLaunchLink: typeof phone.getLaunchLink = async () => {
  const address = new URL(window.location.href);
  const link = address.searchParams.get(PARAMETER);
  if (link === null) return withStorage((storage) => storage.getItem(STORAGE_KEY));
  withStorage((storage) => storage.setItem(STORAGE_KEY, link));
  address.searchParams.delete(PARAMETER);
  window.history.replaceState(window.history.state, "", address);
  return link;
};

export const forgetLaunchLink: typeof phone.forgetLaunchLink = () => {
  withStorage((storage) => storage.removeItem(STORAGE_KEY));
};

/** In the browser every link opens the app anew. */
export const subscribeToAppLinks: typeof phone.subscribeToAppLinks = () => () => {};
