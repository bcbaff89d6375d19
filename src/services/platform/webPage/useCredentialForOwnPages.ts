import { type RefObject, useEffect, useRef, useState } from "react";
import type { WebView, WebViewProps } from "react-native-webview";
import { isOwnPage } from "./isOwnPage";
import type { WebPageProps } from "./WebPageProps";

type Request = Parameters<NonNullable<WebViewProps["onShouldStartLoadWithRequest"]>>[0];

/**
 * As long as the phone's web view holds a credential, it answers every site that asks. So a foreign
 * page waits until the credential has been taken away.
 */
export const useCredentialForOwnPages = (
  view: RefObject<WebView<object> | null>,
  { uri, ownDomains, credential }: WebPageProps,
) => {
  const [isHeld, setIsHeld] = useState(() => isOwnPage(uri, ownDomains));
  const waitingPage = useRef<string>(undefined);

  useEffect(() => {
    if (isHeld || !waitingPage.current) return;
    view.current?.injectJavaScript(`location.href = ${JSON.stringify(waitingPage.current)}; true;`);
    waitingPage.current = undefined;
  }, [isHeld, view]);

  const mayStart = ({ url, isTopFrame }: Request) => {
    if (!credential || isTopFrame === false) return true;
    const isOwn = isOwnPage(url, ownDomains);
    if (isOwn !== isHeld) setIsHeld(isOwn);
    if (isOwn || !isHeld) return true;
    waitingPage.current = url;
    return false;
  };

  return { heldCredential: isHeld ? credential : undefined, mayStart };
};
