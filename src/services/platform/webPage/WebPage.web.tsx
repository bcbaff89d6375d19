/*
 * Shows a web page in an iframe, under a cover while it loads or when it can't be reached. For
 * each uri an effect builds a page frame around the iframe, which does the navigating and calls
 * back with the page's state; the callbacks set title and cover and pass the state on. The handle
 * and the retry reach that page frame through a ref, so they do nothing until the effect has run.
 */
import { type CSSProperties, useEffect, useImperativeHandle, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { createPageFrame, type PageFrame } from "./createPageFrame.web";
import { isOwnPage } from "./isOwnPage";
import { isWebAddress, signIn } from "./pageAccess.web";
import type { WebPage as Contract } from "./WebPage";

const frameStyle: CSSProperties = { flex: 1, width: "100%", border: 0, backgroundColor: "#fff" };

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: "center", backgroundColor: "#fff" },
});

export const WebPage: typeof Contract = (props) => {
  const { ref, uri, renderFailure } = props;
  const element = useRef<HTMLIFrameElement>(null);
  const frame = useRef<PageFrame>(null);
  // The page frame outlives single renders and reads the props through this ref, so new callbacks
  // or scripts reach it without a reload.
  const latestProps = useRef(props);
  const [title, setTitle] = useState("");
  // The page frame doesn't open an address that isn't http or https, so a loading cover over it
  // would never go away.
  const [cover, setCover] = useState<"loading" | "failure" | undefined>(
    isWebAddress(uri) ? "loading" : undefined,
  );

  // Stands before the effect that builds the page frame: effects run in order, and that one reads
  // these props.
  useEffect(() => {
    latestProps.current = props;
  });

  useEffect(() => {
    if (!element.current) return;
    const pageFrame = createPageFrame(element.current, () => latestProps.current, {
      onStateChange: (state) => {
        setTitle(state.title);
        if (!state.loading) setCover(undefined);
        latestProps.current.onStateChange(state);
      },
      // Comes after the state that ended the loading, since it waits for a fetch, and so puts a
      // cover back over the frame.
      onFailure: () => setCover("failure"),
    });
    frame.current = pageFrame;

    const { ownDomains, credential } = latestProps.current;
    // The canParse test comes first because new URL throws on an address it can't parse.
    const isFromHere = URL.canParse(uri) && new URL(uri).origin === window.location.origin;
    // The browser has to know the credential before the frame asks for the page. A failed sign-in
    // resolves too, so the page is opened in either case.
    const ready =
      credential && isFromHere && isOwnPage(uri, ownDomains)
        ? signIn(uri, credential)
        : Promise.resolve();
    void ready.then(() => pageFrame.open(uri));
    return pageFrame.close;
  }, [uri]);

  useImperativeHandle(ref, () => ({
    goBack: () => frame.current?.goBack(),
    goForward: () => frame.current?.goForward(),
    reload: () => frame.current?.reload(),
    // Needs no guardScript: the page frame looks at the page's address itself before it runs the
    // script.
    injectJavaScript: (script) => frame.current?.injectJavaScript(script),
  }));

  const retry = () => {
    // A loading state from the page frame leaves the cover alone, so the failure has to be
    // replaced here.
    setCover("loading");
    frame.current?.reload();
  };

  return (
    <View style={styles.page}>
      <iframe ref={element} title={title || uri} style={frameStyle} allowFullScreen />
      {cover && (
        <View style={styles.cover}>
          {cover === "failure" ? renderFailure(retry) : <ActivityIndicator />}
        </View>
      )}
    </View>
  );
};
