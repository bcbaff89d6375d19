/**
 * The same keys as in `fontFiles.ts`, with WOFF2 files for browsers.
 */
export const fontFiles = {
  Regular: require("./Arimo-Regular.woff2"),
  Bold: require("./Arimo-Bold.woff2"),
  Heavy: require("./Arimo-Heavy.woff2"),
  Icons: require("../icons/icomoon.woff2"),
};
