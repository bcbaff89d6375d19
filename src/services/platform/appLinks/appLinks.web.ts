import type * as phone from "./appLinks";

const PARAMETER = "link";

/** Stands in the page's address as `?link=`, from which it is taken so that a reload doesn't repeat it. */
export const getLaunchLink: typeof phone.getLaunchLink = async () => {
  const address = new URL(window.location.href);
  const link = address.searchParams.get(PARAMETER);
  if (link === null) return null;
  address.searchParams.delete(PARAMETER);
  window.history.replaceState(window.history.state, "", address);
  return link;
};

/** In the browser every link opens the app anew. */
export const subscribeToAppLinks: typeof phone.subscribeToAppLinks = () => () => {};
