/*
 * Composes a view from above the clouds: sun, clouds and an airliner, then three bands of hills in
 * near-white colours. The bands start at 590, 670 and 750 with 9, 7 and 5 peaks, so nearer ones
 * are broader and cover the farther.
 */
import { place } from "../canvas";
import { drawHills } from "../land";
import { drawClouds, drawSun } from "../light";
import type { Scene } from "./Scene";

const airliner = `<path d="M-140-6C-120-16 90-18 130-8c18 5 26 12 26 16s-10 12-34 12H-60c-50-6-74-14-80-26z" fill="#fff"/>
<path d="M-142-4l-28-50h28l52 42zM36 8L-44 76h-28L-18 6z" fill="#dbe7f0"/><path d="M-70-4H96" stroke="#5f87a6" stroke-width="5" stroke-dasharray="5 7"/>`;

/** For every destination without a picture of its own. */
export const aboveTheClouds: Scene = (random, light) =>
  [
    drawSun(860, 250, light),
    drawClouds(random, 5, 330),
    place(430, 300, 1.5, airliner),
    ...["#e6f1f7", "#f2f8fb", "#ffffff"].map((color, index) =>
      drawHills(random, { base: 590 + index * 80, height: 90, peaks: 9 - index * 2, color }),
    ),
  ].join("");
