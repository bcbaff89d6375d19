/*
 * Turns each mark of the machine font into a string of digits, one for each point of a small grid,
 * row by row from the top left. The drawing happens in the browser, so the function sent there
 * gets the font, the marks and the grid's size as arguments and can't use this module's constants.
 */
import type { Page } from "playwright-core";
import { glyphSize } from "../../src/services/platform/passportCamera/reader/glyphSize";
import { MACHINE_FONT } from "./openFontPage";

const MARKS = "<0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ";

/** Runs in the browser. One digit a point, from 0 for paper to 9 for ink. */
const paint = ({
  font,
  marks,
  columns,
  rows,
}: Record<"font" | "marks", string> & Record<"columns" | "rows", number>) => {
  // Each point is averaged from 10 by 10 pixels.
  const scale = 10;
  const canvas = Object.assign(document.createElement("canvas"), {
    width: columns * scale,
    height: rows * scale,
  });
  const context = canvas.getContext("2d", { willReadFrequently: true });
  if (!context) throw new Error("This browser can't draw.");
  context.font = `100px "${font}"`;
  // Measured at 100px first, then scaled so that one "0" is exactly as wide as the canvas.
  context.font = `${(100 * canvas.width) / context.measureText("0").width}px "${font}"`;
  const capHeight = context.measureText("H").actualBoundingBoxAscent;

  return Object.fromEntries(
    [...marks].map((mark) => {
      context.clearRect(0, 0, canvas.width, canvas.height);
      // Puts the baseline where capitals are centred: with a height of 160 and capitals of 100 it
      // lies at 130.
      context.fillText(mark, 0, (canvas.height + capHeight) / 2);
      const points = Array.from({ length: columns * rows }, (_, index) => {
        const [x, y] = [index % columns, Math.floor(index / columns)];
        const { data } = context.getImageData(x * scale, y * scale, scale, scale);
        // The cleared canvas is transparent, so the ink is in every fourth value, the opacity.
        const ink = data.reduce((sum, value, at) => (at % 4 === 3 ? sum + value : sum), 0);
        return Math.round((9 * ink) / (255 * scale * scale));
      });
      return [mark, points.join("")];
    }),
  );
};

export const paintGlyphs = (page: Page) =>
  page.evaluate(paint, { font: MACHINE_FONT, marks: MARKS, ...glyphSize });
