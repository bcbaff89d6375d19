import type { WebPageProps } from "./WebPageProps";

type PageWindow = Window & typeof globalThis;

export const isWebAddress = (address: string): boolean => /^https?:/i.test(address);

/** The window of the page shown in a frame; nothing when the page comes from another origin. */
export const readPage = (frame: HTMLIFrameElement): PageWindow | undefined =>
  frame.contentDocument ? (frame.contentWindow as PageWindow) : undefined;

export const runScript = ({ document }: PageWindow, script?: string): void => {
  if (!script) return;
  const element = document.createElement("script");
  element.textContent = `(function () {\n${script}\n})();`;
  (document.documentElement ?? document).append(element);
  element.remove();
};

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
