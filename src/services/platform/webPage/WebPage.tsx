/*
 * Shows a web page in the phone's web view and tells the parent how the page is getting on. A load
 * request is either handed to openAddress, for contact links, or decided by the hook's mayStart,
 * which also settles whether the view holds the credential. Scripts go in wrapped by guardScript
 * and test the page they land in, while messages are tested on this side. Navigation and progress
 * events pass through readState, which also keeps the address that those messages are tested
 * against.
 */
import { useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { WebView, type WebViewMessageEvent } from "react-native-webview";
import { getScheme, openAddress } from "../links";
import { guardScript, isOwnPage } from "./isOwnPage";
import { useCredentialForOwnPages } from "./useCredentialForOwnPages";
import type { WebPageProps, WebPageState } from "./WebPageProps";

/** Pages link to them, but no web view can show them. */
const CONTACT_SCHEMES = ["mailto", "tel"];

const styles = StyleSheet.create({
  failure: { ...StyleSheet.absoluteFill, backgroundColor: "#fff" },
});

export const WebPage = (props: WebPageProps) => {
  const { ref, uri, ownDomains, startScript, endScript = "", isInspectable } = props;
  const view = useRef<WebView<object>>(null);
  // A ref, not state: hear needs the newest address at once, and a change of it needs no new
  // render.
  const shownPage = useRef(uri);
  const { heldCredential, mayStart } = useCredentialForOwnPages(view, props);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    // The page may change between this call and the moment the script runs, so the test travels
    // inside the script.
    injectJavaScript: (script) => view.current?.injectJavaScript(guardScript(script, ownDomains)),
  }));

  const readState = ({ url, title, loading, canGoBack, canGoForward }: WebPageState) => {
    shownPage.current = url;
    return { url, title, loading, canGoBack, canGoForward };
  };

  /** Frames inside a page can send too: the message and the page around it both have to be own. */
  const hear = ({ nativeEvent: { url, data } }: WebViewMessageEvent) => {
    // An own frame inside a foreign page fails on the second address, a foreign frame inside an
    // own page on the first.
    const isOwn = [url, shownPage.current].every((address) => isOwnPage(address, ownDomains));
    if (isOwn) props.onMessage?.(data);
  };

  return (
    <WebView<object>
      ref={view}
      source={{ uri }}
      originWhitelist={["*"]}
      javaScriptEnabled
      domStorageEnabled
      mixedContentMode="compatibility"
      startInLoadingState
      webviewDebuggingEnabled={isInspectable}
      basicAuthCredential={heldCredential}
      injectedJavaScriptBeforeContentLoaded={startScript && guardScript(startScript, ownDomains)}
      injectedJavaScript={guardScript(endScript, ownDomains)}
      allowsInlineMediaPlayback={props.allowsInlineMediaPlayback}
      contentInsetAdjustmentBehavior={props.contentInsetAdjustmentBehavior}
      onShouldStartLoadWithRequest={(request) => {
        // A "mailto:" or "tel:" link is opened outside and the page stays as it is; for the rest
        // mayStart may hold a foreign page back until the credential is gone.
        if (!CONTACT_SCHEMES.includes(getScheme(request.url))) return mayStart(request);
        openAddress(request.url);
        return false;
      }}
      onMessage={hear}
      // Without it the library logs the address, which may hold the passenger's token.
      onError={() => {}}
      onNavigationStateChange={(state) => props.onStateChange(readState(state))}
      // Android's progress events lack `loading`.
      onLoadProgress={({ nativeEvent }) =>
        props.onProgress?.(readState({ ...nativeEvent, loading: nativeEvent.progress < 1 }))
      }
      renderError={() => (
        <View style={styles.failure}>{props.renderFailure(() => view.current?.reload())}</View>
      )}
    />
  );
};
