/**
 * TrueType files by face; the keys must match those in `fontFiles.web.ts`.
 */
export const fontFiles = {
  Regular: require("./Arimo-Regular.ttf"),
  Bold: require("./Arimo-Bold.ttf"),
  Heavy: require("./Arimo-Heavy.ttf"),
  Icons: require("../icons/icomoon.ttf"),
};
