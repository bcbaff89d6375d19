export { screensReady } from "./screensReady";
export { useDeepLinking } from "./useDeepLinking";
