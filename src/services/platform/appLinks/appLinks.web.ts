import type * as phone from "./appLinks";

const PARAMETER = "link";
const STORAGE_KEY = "launchLink";

/**
 * Stands in the page's address as `?link=`. A page that is loaded again gets it only while it hasn't been
 * carried out.
 */
export const getLaunchLink: typeof phone.getLaunchLink = async () => {
  const address = new URL(window.location.href);
  const link = address.searchParams.get(PARAMETER);
  if (link === null) return sessionStorage.getItem(STORAGE_KEY);
  sessionStorage.setItem(STORAGE_KEY, link);
  address.searchParams.delete(PARAMETER);
  window.history.replaceState(window.history.state, "", address);
  return link;
};

export const forgetLaunchLink: typeof phone.forgetLaunchLink = () =>
  sessionStorage.removeItem(STORAGE_KEY);

/** In the browser every link opens the app anew. */
export const subscribeToAppLinks: typeof phone.subscribeToAppLinks = () => () => {};
