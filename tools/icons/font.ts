/*
 * Turns the icon recipes into glyphs and the glyphs into a TrueType font, by way of an SVG font as
 * the intermediate form. Each drawing is outlined on a working grid, scaled to the em and flipped
 * to the font's upward y axis when its path is written.
 */
import svg2ttf from "svg2ttf";
import { ICON_FONT_FAMILY } from "../../src/ui/design-system/icons/ICON_FONT_FAMILY";
import { type Contour, toPathData } from "./contours";
import { type Drawing, draw, GRID } from "./drawing";
import { glyphOrder } from "./glyphOrder";
import type { Outliner } from "./outline";
import { glyphs } from "./recipes/glyphs";

export const EM = 1024;
/**
 * The baseline lies 960 below the top, so a y of 0 becomes 960 and a y of 1024 becomes -64, the
 * descent.
 */
const ASCENT = 960;
const FIRST_CODE_POINT = 0xe900;
/** The outlines are made on a coarser grid than the em, which halves the points of round line ends. */
const WORKING_SCALE = 10;

const wideGlyphs = new Set<string>([
  "journey",
  "journey-xl",
  "outbound-onestop",
  "outbound-twostop",
  "outbound-threestop",
  "brand",
]);

interface Glyph {
  name: string;
  code: number;
  width: number;
  contours: Contour[];
}

/**
 * The 24 grid units are 240 on the working grid, so a value of 120 becomes 512, half the em.
 */
const contoursOf = (outlineOf: Outliner, drawing: Drawing): Contour[] =>
  outlineOf(drawing, WORKING_SCALE).map((contour) =>
    contour.map((segment) => segment.map((value) => (value * EM) / (GRID * WORKING_SCALE))),
  );

/**
 * Code points follow the position in the order, 0xe900 for the first and 0xe901 for the second, so
 * inserting a name shifts all that come after it.
 */
export const makeGlyphs = (outlineOf: Outliner): Glyph[] =>
  glyphOrder.map((name, index) => ({
    name,
    code: FIRST_CODE_POINT + index,
    width: wideGlyphs.has(name) ? 2 * EM : EM,
    contours: contoursOf(outlineOf, draw(glyphs[name])),
  }));

/** Path data as fonts have it, with y upwards from the baseline. */
const pathOf = ({ contours }: Glyph) =>
  toPathData(contours, (value, axis) => Math.round(axis === 1 ? ASCENT - value : value));

export const makeFont = (madeGlyphs: Glyph[]): Uint8Array => {
  const elements = madeGlyphs.map(
    (glyph) =>
      `<glyph glyph-name="${glyph.name}" unicode="&#x${glyph.code.toString(16)};" horiz-adv-x="${glyph.width}" d="${pathOf(glyph)}"/>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${ICON_FONT_FAMILY}" horiz-adv-x="${EM}"><font-face font-family="${ICON_FONT_FAMILY}" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/><missing-glyph horiz-adv-x="${EM}"/>${elements.join("")}</font></defs></svg>`;
  // The fixed timestamp keeps the font's bytes the same between builds of the same icons.
  return svg2ttf(svg, { ts: 0, version: "1.0", description: "Interface icons" }).buffer;
};
