/*
 * Opens a browser page for painting with the machine font and hands it out with the function that
 * ends the browser, which the caller has to call.
 */
import { chromium } from "playwright-core";
import { ensureChromium } from "../lib/chromium";

/** The typeface that machines read, as Debian's package "fonts-ocr-b" installs it. */
export const MACHINE_FONT = "OCR B";

export const openFontPage = async () => {
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  const page = await browser.newPage();
  // The loaded face isn't added to the page; this only proves that the font is installed, since a
  // browser would otherwise silently draw with another one.
  await page
    .evaluate(
      (name) => new FontFace(name, `local("${name} Regular")`).load().then(() => {}),
      MACHINE_FONT,
    )
    .catch(() => {
      throw new Error(`The font "${MACHINE_FONT}" is missing: install fonts-ocr-b.`);
    });
  return { page, close: () => browser.close() };
};
