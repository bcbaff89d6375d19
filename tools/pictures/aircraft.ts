/*
 * Draws an aircraft from the side as SVG text and offers it as a recipe for a picture. The
 * outlines of hull and fin are used twice, once to be filled and once to clip the coloured areas
 * on them. Small helpers repeat the windows and doors along the hull.
 */
import type { Recipe } from "./Recipe";

/**
 * The nose is on the left, at x = 34. Doors, windows and wing have fixed coordinates of their own
 * and don't follow when this outline changes.
 */
const FUSELAGE =
  "M34 214C40 196 84 152 176 150H880C990 150 1090 158 1164 171C1174 174 1172 183 1160 187C1060 216 960 249 846 249H176C96 249 40 236 34 214Z";
const FIN =
  "M930 152C975 148 1010 128 1040 90L1098 14C1103 8 1108 5 1116 5H1160C1165 5 1167 8 1166 13L1126 164Z";

/**
 * Includes the end only if a step lands on it: from 196 to 400 by 13 makes 16 windows, the last at
 * 391, while 434 to 668 makes 19 and ends on 668.
 */
const row = (from: number, to: number, step: number, draw: (x: number) => string) =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, index) =>
    draw(from + index * step),
  ).join("");

const door = (x: number) =>
  `<rect x="${x}" y="174" width="15" height="38" rx="5" fill="none" stroke="#9aa7b0" stroke-width="2"/>`;
/**
 * The radius is half the width, which rounds both ends completely.
 */
const cabinWindow = (x: number) =>
  `<rect x="${x}" y="184" width="5" height="9" rx="2.5" fill="#3c5566"/>`;

/**
 * Later shapes cover earlier ones, so the order matters: the hull hides the foot of the fin, and
 * the near wing comes last, over the engine. The three rows of windows leave gaps for the doors:
 * the first row ends at 396, the door at 413 reaches to 428, and the next row starts at 434.
 */
const content = `<defs>
  <linearGradient id="body" x2="0" y2="1"><stop stop-color="#eef2f4"/><stop offset=".25" stop-color="#fff"/><stop offset=".6" stop-color="#f1f4f6"/><stop offset="1" stop-color="#b9c5cc"/></linearGradient>
  <linearGradient id="green" x2="0" y2="1"><stop stop-color="#12a862"/><stop offset="1" stop-color="#00743d"/></linearGradient>
  <linearGradient id="wing" x2="1" y2="1"><stop stop-color="#c9d2d8"/><stop offset="1" stop-color="#8c9aa4"/></linearGradient>
  <linearGradient id="engine" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#a9b6be"/></linearGradient>
  <clipPath id="hull"><path d="${FUSELAGE}"/></clipPath><clipPath id="tail"><path d="${FIN}"/></clipPath>
</defs>
<path d="${FIN}" fill="url(#green)"/>
<circle cx="1098" cy="62" r="26" fill="#ffa200" clip-path="url(#tail)"/>
<path d="${FUSELAGE}" fill="url(#body)" stroke="#b4c0c8" stroke-width="3"/>
<g clip-path="url(#hull)">
  <path d="M790 260C880 236 905 190 930 140H1200V260Z" fill="url(#green)"/>
  <path d="M766 260C856 236 881 190 906 140H920C895 190 870 236 780 260Z" fill="#ffa200"/>
</g>
${row(196, 400, 13, cabinWindow)}${row(434, 668, 13, cabinWindow)}${row(702, 804, 13, cabinWindow)}
${[160, 413, 681, 814].map(door).join("")}
<path d="M72 186L98 168C106 164 118 163 128 164L124 184C108 190 90 192 72 186Z" fill="#22313c"/>
<path d="M1024 184C1064 180 1100 184 1130 190L1192 203C1198 206 1196 211 1190 211H1150C1100 206 1056 198 1024 184Z" fill="url(#wing)"/>
<path d="M404 262C404 244 420 238 444 238H520C548 242 566 252 580 264C560 280 540 292 516 296H444C420 296 404 286 404 262Z" fill="url(#engine)" stroke="#b4c0c8" stroke-width="2"/>
<path d="M404 262C404 244 412 239 424 238.5V295.5C412 292 404 284 404 262Z" fill="#00743d"/>
<path d="M424 226C520 222 600 226 668 240L806 262C822 262 832 240 842 204C844 198 852 198 852 205C850 244 838 276 812 278C700 282 520 262 424 226Z" fill="url(#wing)"/>`;

/** The aircraft of the new fleet, seen from the side. */
export const aircraft: Recipe = {
  file: "330-neo-green.webp",
  width: 720,
  height: 186,
  viewBox: "20 0 1190 307",
  content,
};
