import type * as phone from "./splashScreen";

/** The browser has no splash screen: the page is empty until the first drawing. */
export const keepSplashScreen: typeof phone.keepSplashScreen = async () => {};

export const hideSplashScreen: typeof phone.hideSplashScreen = async () => {};
