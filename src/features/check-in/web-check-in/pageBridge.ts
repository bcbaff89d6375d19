/** Gives the check-in page ways to hand over its result and to ask for the camera. */
export const bridgeScript = `
window.returnData = function (data) { window.ReactNativeWebView.postMessage(data); };
if (typeof safeTravel === "object" && safeTravel && typeof safeTravel.setRequestCameraPermission === "function") {
  safeTravel.requestCameraPermission = function (name) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ functionName: name }));
  };
  safeTravel.setRequestCameraPermission();
}`;

/** Anything but a plain name would run as a script of the page's choice. */
export const isFunctionName = (name: unknown): name is string =>
  typeof name === "string" && /^[A-Za-z_$][\w$]*$/.test(name);

export const createCameraAnswer = (functionName: string, isAllowed: boolean): string =>
  `safeTravel.${functionName}(${isAllowed});`;
