import { Linking } from "react-native";

/** The app link that has opened the app, if one has. */
export const getLaunchLink = async (): Promise<string | null> =>
  (await Linking.getInitialURL()) ?? null;

/** Reports the links that arrive while the app runs; returns the function that ends it. */
export const subscribeToAppLinks = (onLink: (link: string) => void): (() => void) => {
  const subscription = Linking.addEventListener("url", ({ url }) => onLink(url));
  return () => subscription.remove();
};
