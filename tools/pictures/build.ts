/*
 * Turns the recipes into picture files: each drawing goes to a browser page, is painted on a
 * canvas there and comes back as base64 text that is written to the images folder. The
 * illustrations follow once that browser is closed.
 */
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { chromium } from "playwright-core";
import { ensureChromium } from "../lib/chromium";
import { projectRoot } from "../lib/project";
import { aircraft } from "./aircraft";
import { airlineMarks } from "./airlineMarks";
import { dangerousGoods } from "./dangerousGoods";
import { writeIllustrations } from "./illustrations/writeIllustrations";
import { passportBackground } from "./passportBackground";
import type { Recipe } from "./Recipe";

/** Runs in the browser, which has what it takes to draw and to compress. */
const paint = async ({ file, width, height, viewBox, content }: Recipe) => {
  // The namespace is required, because an SVG loaded as an image is parsed as XML.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}">${content}</svg>`;
  const image = new Image();
  // Unescaped, the "#" of the first colour would end the address.
  image.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
  // Without waiting, nothing would be drawn; broken markup makes this throw.
  await image.decode();
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  canvas.getContext("2d")?.drawImage(image, 0, 0);
  // The file's ending selects the format. The quality of 0.9 affects WebP, while PNG is lossless
  // and ignores it.
  return canvas.toDataURL(`image/${file.replace(/^.*\./, "")}`, 0.9).replace(/^.*,/, "");
};

const build = async () => {
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  const page = await browser.newPage();
  for (const recipe of [...airlineMarks, aircraft, passportBackground, ...dangerousGoods]) {
    const picture = Buffer.from(await page.evaluate(paint, recipe), "base64");
    // Replaces an existing file, but the folder has to exist.
    writeFileSync(join(projectRoot, "src/images", recipe.file), picture);
  }
  await browser.close();
  await writeIllustrations();
};

void build();
