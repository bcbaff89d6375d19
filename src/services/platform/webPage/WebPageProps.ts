import type { ReactElement, Ref } from "react";
import type { WebViewProps } from "react-native-webview";

export interface WebPageState {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebPageHandle {
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
  /** Runs in the page shown now, when that is an own one. */
  injectJavaScript: (script: string) => void;
}

/** "Own pages" are what `isOwnPage` takes for one: only they get credential and scripts, and only they are heard. */
export interface WebPageProps
  extends Pick<WebViewProps, "allowsInlineMediaPlayback" | "contentInsetAdjustmentBehavior"> {
  ref?: Ref<WebPageHandle>;
  /** The first page; "" shows none. Another one needs another `key`. */
  uri: string;
  ownDomains: readonly string[];
  credential?: { username: string; password: string };
  /** Runs in each own page before its own scripts. What is to be global is set on `window`. */
  startScript?: string;
  /** Runs in each own page when it has loaded. */
  endScript?: string;
  isInspectable?: boolean;
  /** Texts that own pages send with `ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  /** Called when a page begins to load and when it has loaded. */
  onStateChange: (state: WebPageState) => void;
  /** Called in between, where the device tells how far a page has come. */
  onProgress?: (state: WebPageState) => void;
  /** Drawn in place of a page that can't be reached. */
  renderFailure: (retry: () => void) => ReactElement;
}
