/**
 * Types the asynchronous compression of font bytes to WOFF2.
 */
declare module "wawoff2" {
  export const compress: (font: Uint8Array) => Promise<Uint8Array>;
}
