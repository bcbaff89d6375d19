import type { Page } from "playwright-core";
import { waitUntil } from "./waitUntil";

type Decode = (pixels: Uint8ClampedArray, width: number, height: number) => { data: string } | null;

/**
 * Reads the code on the screen as a scanner would: from a picture of it. Without `await` inside, whose
 * translation would need helpers that the page doesn't have.
 */
const readScreen = async (page: Page) => {
  const picture = (await page.screenshot()).toString("base64");
  return page.evaluate(
    (base64) =>
      fetch(`data:image/png;base64,${base64}`)
        .then((answer) => answer.blob())
        .then((blob) => createImageBitmap(blob))
        .then((bitmap) => {
          const canvas = new OffscreenCanvas(bitmap.width, bitmap.height).getContext("2d");
          if (!canvas) throw new Error("The browser can't draw.");
          canvas.drawImage(bitmap, 0, 0);
          const { data, width, height } = canvas.getImageData(0, 0, bitmap.width, bitmap.height);
          const decode: Decode = Reflect.get(window, "jsQR");
          return decode(data, width, height)?.data;
        }),
    picture,
  );
};

/** Waits until the code of this passenger and route can be scanned from the screen. */
export const scanCode = async (page: Page, passenger: string, route: string) => {
  await page.addScriptTag({ path: require.resolve("jsqr") });
  await waitUntil(async () => {
    const text = await readScreen(page);
    return Boolean(text?.startsWith(`M1${passenger}`) && text.includes(route));
  });
};
