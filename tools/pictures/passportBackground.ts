/*
 * Builds an SVG drawing as one string and exports it with its file name and size as a recipe.
 * Lines and ellipses are strung together first, then set into the markup, where later shapes cover
 * earlier ones: paper, waves, rosette, band.
 */
import type { Recipe } from "./Recipe";

const WIDTH = 396;
const HEIGHT = 360;
/** The card's footer is written in a light colour and lies on it. */
const BAND_TOP = 317;

const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join("");

/**
 * Starts run from -50 to 356 in steps of 14, and each line from x -10 to 410, so no line ends show
 * within the 396 by 360 picture.
 */
const waves = repeat(30, (index) => {
  const y = index * 14 - 50;
  return `M-10 ${y}C90 ${y - 44} 130 ${y + 52} 210 ${y}S330 ${y - 34} 410 ${y + 18}`;
});

/**
 * Eighteen turns of 10 degrees end at 170; an ellipse looks the same after 180, so more would only
 * retrace these.
 */
const rosette = repeat(
  18,
  (index) => `<ellipse rx="112" ry="44" transform="rotate(${index * 10})"/>`,
);

const content = `<defs>
  <linearGradient id="paper" x2="1" y2="1"><stop stop-color="#fbf7ee"/><stop offset=".5" stop-color="#eef4f6"/><stop offset="1" stop-color="#dcebf4"/></linearGradient>
  <linearGradient id="band" x2="1"><stop stop-color="#00507f"/><stop offset="1" stop-color="#006bac"/></linearGradient>
</defs>
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#paper)"/>
<path d="${waves}" fill="none" stroke="#006bac" stroke-opacity=".1" stroke-width=".8"/>
<g transform="translate(306 150)" fill="none" stroke="#f8ac00" stroke-opacity=".2" stroke-width=".8">${rosette}</g>
<rect y="${BAND_TOP}" width="${WIDTH}" height="${HEIGHT - BAND_TOP}" fill="url(#band)"/>
<rect y="${BAND_TOP - 3}" width="${WIDTH}" height="3" fill="#f8ac00"/>`;

/** Lies behind the data of a travel document. */
export const passportBackground: Recipe = {
  file: "travelDocuments/passportBackground.webp",
  width: 3 * WIDTH,
  height: 3 * HEIGHT,
  viewBox: `0 0 ${WIDTH} ${HEIGHT}`,
  content,
};
