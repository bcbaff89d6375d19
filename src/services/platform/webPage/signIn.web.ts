import type { WebPageProps } from "./WebPageProps";

/**
 * Frames can't be given a credential, but the browser sends one it knows to the pages of the same
 * origin, and to no others.
 */
export const signIn = (
  address: string,
  { username, password }: NonNullable<WebPageProps["credential"]>,
): Promise<void> =>
  new Promise((resolve) => {
    const request = new XMLHttpRequest();
    request.open("HEAD", address, true, username, password);
    request.onloadend = () => resolve();
    request.send();
  });
