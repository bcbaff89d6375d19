/*
 * Options of the in-app browser, with the presentation style as plain text.
 */
import type { WebBrowserOpenOptions, WebBrowserPresentationStyle } from "expo-web-browser";

export interface InAppBrowserOptions extends Omit<WebBrowserOpenOptions, "presentationStyle"> {
  presentationStyle?: `${WebBrowserPresentationStyle}`;
}
