import { createPageHistory } from "./createPageHistory.web";
import { isOwnPage } from "./isOwnPage";
import { isWebAddress, readPage, runScript } from "./pageAccess.web";
import type { WebPageHandle, WebPageProps } from "./WebPageProps";

/** What the phone's web view gives every page. */
const messageChannel = `window.ReactNativeWebView = {
  postMessage: function (message) { parent.postMessage(String(message), ${JSON.stringify(location.origin)}); }
};`;

/** A foreign page can do anything but take the place of the app. */
const FOREIGN_PERMISSIONS =
  "allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-downloads";

const EMPTY_PAGE = "about:blank";

const isFromHere = (address: string) => new URL(address).origin === location.origin;

interface PageFrameEvents {
  onStateChange: WebPageProps["onStateChange"];
  onFailure: () => void;
}

export interface PageFrame extends WebPageHandle {
  open: (address: string) => void;
  close: () => void;
}

/**
 * Makes a frame behave like the phone's web view. Scripts can only be given to pages from the app's
 * own origin; other own pages are shown and heard.
 */
export const createPageFrame = (
  frame: HTMLIFrameElement,
  getProps: () => WebPageProps,
  { onStateChange, onFailure }: PageFrameEvents,
): PageFrame => {
  const history = createPageHistory();
  const preparedPages = new WeakSet<Document>();
  let isLoading = false;
  /** Set while a page loads that this module has asked for. */
  let wantedPage: string | undefined;

  const isOwn = (address: string) => isOwnPage(address, getProps().ownDomains);

  const report = () =>
    onStateChange({
      url: history.getCurrent(),
      title: readPage(frame)?.document.title ?? "",
      loading: isLoading,
      canGoBack: history.canMove(-1),
      canGoForward: history.canMove(1),
    });

  const load = (address = history.getCurrent()) => {
    wantedPage = address;
    isLoading = true;
    if (isFromHere(wantedPage)) frame.removeAttribute("sandbox");
    else frame.setAttribute("sandbox", FOREIGN_PERMISSIONS);
    // Only a page that can be read tells when the next one comes, so an empty one goes between.
    const isUnwatched = isFromHere(wantedPage) && !readPage(frame);
    frame.contentWindow?.location.replace(isUnwatched ? EMPTY_PAGE : wantedPage);
    report();
  };

  const open = (address: string) => {
    if (!isWebAddress(address)) return;
    history.add(address);
    load();
  };

  const move = (step: number) => {
    if (!history.canMove(step)) return;
    history.move(step);
    load();
  };

  const settle = (address: string) => {
    if (wantedPage === undefined && address !== history.getCurrent()) history.add(address);
    else history.correct(address);
    wantedPage = undefined;
    isLoading = false;
    report();
  };

  const onNavigate = (event: NavigateEvent) => {
    const { destination, navigationType, formData, downloadRequest } = event;
    if (!isWebAddress(destination.url) || downloadRequest !== null) return;
    if (navigationType === "push" && event.cancelable && !formData) {
      event.preventDefault();
      open(destination.url);
    } else if (destination.sameDocument) {
      settle(destination.url);
    } else {
      isLoading = true;
      report();
    }
  };

  const prepare = () => {
    const page = readPage(frame);
    if (!page || preparedPages.has(page.document)) return;
    preparedPages.add(page.document);
    // The next page's window is there right after this event, before any of its scripts runs.
    page.addEventListener("pagehide", () => setTimeout(prepare));
    page.navigation?.addEventListener("navigate", onNavigate);
    if (isOwn(page.location.href)) {
      runScript(page, `${messageChannel}\n${getProps().startScript ?? ""}`);
    }
  };

  const reportUnreachable = async (address: string) => {
    // A page that has led on to a foreign one can't be read either, but answers.
    const isReached = await fetch(address, { mode: "no-cors" }).then(
      () => true,
      () => false,
    );
    if (!isReached && frame.isConnected && history.getCurrent() === address) onFailure();
  };

  const onLoad = () => {
    prepare();
    const page = readPage(frame);
    const address = page?.location.href ?? wantedPage;
    if (address === EMPTY_PAGE) {
      if (wantedPage) page?.location.replace(wantedPage);
      return;
    }
    if (page && isOwn(page.location.href)) runScript(page, getProps().endScript);
    if (!page && wantedPage && isFromHere(wantedPage)) void reportUnreachable(wantedPage);
    settle(address ?? history.getCurrent());
  };

  const onMessage = ({ source, origin, data }: MessageEvent) => {
    if (source !== frame.contentWindow || !isOwn(origin) || typeof data !== "string") return;
    getProps().onMessage?.(data);
  };

  prepare();
  frame.addEventListener("load", onLoad);
  window.addEventListener("message", onMessage);

  return {
    open,
    close: () => window.removeEventListener("message", onMessage),
    goBack: () => move(-1),
    goForward: () => move(1),
    reload: () => {
      const page = readPage(frame);
      wantedPage = history.getCurrent();
      if (!wantedPage) return;
      if (page) page.location.reload();
      // With its fragment the address would only scroll the page.
      else load(wantedPage.replace(/#.*/, ""));
    },
    injectJavaScript: (script) => {
      const page = readPage(frame);
      if (page && isOwn(page.location.href)) runScript(page, script);
    },
  };
};
