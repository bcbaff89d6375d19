import { Platform } from "react-native";

export const isBrowser = Platform.OS === "web";
export const isIOS = Platform.OS === "ios";
export const isIOSTablet = Platform.OS === "ios" && Platform.isPad;

/** The browser counts as Android, apart from the differences named below. */
export const isAndroid = !isIOS;

export const selectByPlatform = <Value>(values: { ios: Value; android: Value }): Value =>
  isIOS ? values.ios : values.android;

/** Android automation finds elements by "<application id>:id/<test id>"; the browser by the bare id. */
export const testIdsCarryApplicationId = isAndroid && !isBrowser;

/** Phones choose the app's language in the system settings; in the browser the app's own list works. */
export const mayHavePerAppLanguage = !isBrowser;

/** Phones get a new version from their store, the browser from the network each time the page is loaded. */
export const updatesByLoadingAnew = isBrowser;

/** The system's version: a text like "17.2" on iOS, the API level on Android. */
export const systemVersion = Platform.Version;
