/*
 * Makes the square marks of airlines, each a coloured tile with a white or dark figure on it. All
 * share a grid of 36 units and become pictures of 144 pixels, so one unit is four pixels.
 */
import type { Recipe } from "./Recipe";

const tile = (color: string) => `<rect width="36" height="36" rx="9" fill="${color}"/>`;

/** The fin of the app's own icon, drawn on its 1024 units. */
const fin = `<path transform="translate(-4.2 -4.5) scale(.0439)" fill="#111" fill-rule="evenodd"
  d="M215 751C365 716 477 602 541 410C577 302 618 273 705 273H795L693 751ZM632 392a76 76 0 1 0 0 152a76 76 0 1 0 0-152Z"/>`;

/**
 * Starts at 0,0, so that the turns below fan the three copies out from their roots.
 */
const feather = "M0 0C5-5.4 14-7 23-3.6C15.5-.9 8 2.6 0 0Z";

const wing = `<g fill="#fff" transform="translate(7.5 26.5)">
  <path d="${feather}" transform="rotate(-46) scale(1.08)"/>
  <path d="${feather}" transform="translate(2.4 .6) rotate(-22) scale(.92)" opacity=".84"/>
  <path d="${feather}" transform="translate(5.2 1.6) rotate(3) scale(.7)" opacity=".68"/>
</g>`;

/**
 * Drawn upright around 0,0, turned there to point to the upper right and only then moved to the
 * tile's centre.
 */
const aeroplane = `<path transform="translate(18 18) rotate(45)" fill="#54504c"
  d="M0-12C1.2-12 1.9-10.4 1.9-8.6V-3.4L11 2.6V5L1.9 2.3V7.6L4.7 9.8V11.6L0 10.3L-4.7 11.6V9.8L-1.9 7.6V2.3L-11 5V2.6L-1.9-3.4V-8.6C-1.9-10.4-1.2-12 0-12Z"/>`;

const makeMark = (carrier: string, content: string): Recipe => ({
  file: `airline_${carrier}.webp`,
  width: 144,
  height: 144,
  viewBox: "0 0 36 36",
  content,
});

/**
 * The tile comes first, or it would cover its figure.
 */
export const airlineMarks = [
  makeMark("qv", tile("#faad00") + fin),
  makeMark("qp", tile("#7a2a5e") + wing),
  makeMark("default", tile("#eee8da") + aeroplane),
];
