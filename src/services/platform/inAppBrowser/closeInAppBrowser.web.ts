import type * as phone from "./closeInAppBrowser";

/** What was opened is a tab of its own, which belongs to the user. */
export const closeInAppBrowser: typeof phone.closeInAppBrowser = async () => {};
