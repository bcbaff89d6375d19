import { useRef } from "react";
import { isRecord } from "@/common/isRecord";
import { parseJson } from "@/common/parseJson";
import { requestCameraPermission } from "@/services/platform/permissions";
import type { WebPageHandle } from "@/services/platform/webPage";

/** Gives the check-in page ways to hand over its result and to ask for the camera. */
const bridgeScript = `
window.returnData = function (data) { window.ReactNativeWebView.postMessage(data); };
if (typeof safeTravel === "object" && safeTravel && typeof safeTravel.setRequestCameraPermission === "function") {
  safeTravel.requestCameraPermission = function (name) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ functionName: name }));
  };
  safeTravel.setRequestCameraPermission();
}`;

/** Anything but a plain name would run as a script of the page's choice. */
const isFunctionName = (name: unknown): name is string =>
  typeof name === "string" && /^[A-Za-z_$][\w$]*$/.test(name);

const createCameraAnswer = (functionName: string, isAllowed: boolean): string =>
  `safeTravel.${functionName}(${isAllowed});`;

/**
 * Properties of a web page that may ask for the camera. Its other messages are handed on as they came,
 * except those that aren't JSON.
 */
export const usePageBridge = (onResult: (message: string) => void) => {
  const webViewRef = useRef<WebPageHandle>(null);

  const answerCameraRequest = async (functionName: unknown) => {
    if (!isFunctionName(functionName)) return;
    const isAllowed = await requestCameraPermission();
    webViewRef.current?.injectJavaScript(createCameraAnswer(functionName, isAllowed));
  };

  const hear = (message: string) => {
    const content = parseJson(message);
    if (content === undefined) return;
    if (isRecord(content) && content.functionName) void answerCameraRequest(content.functionName);
    else onResult(message);
  };

  return { webViewRef, injectedScript: bridgeScript, onMessage: hear };
};
