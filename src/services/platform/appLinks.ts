import { Linking } from "react-native";

/** The app link that has opened the app, if one has. */
export const getLaunchLink = async (): Promise<string | null> =>
  (await Linking.getInitialURL()) ?? null;

/** Called when it has been carried out. On the phone the main activity forgets it by itself. */
export const forgetLaunchLink = (): void => {};

/** Reports the links that arrive while the app runs; returns the function that ends it. */
export const subscribeToAppLinks = (onLink: (link: string) => void): (() => void) => {
  const subscription = Linking.addEventListener("url", ({ url }) => onLink(url));
  return () => subscription.remove();
};
