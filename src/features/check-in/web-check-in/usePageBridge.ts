import { useRef } from "react";
import { isRecord } from "@/common/isRecord";
import { parseJson } from "@/common/parseJson";
import { requestCameraPermission } from "@/services/platform/permissions";
import type { WebPageHandle } from "@/services/platform/webPage";
import { bridgeScript, createCameraAnswer, isFunctionName } from "./pageBridge";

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
