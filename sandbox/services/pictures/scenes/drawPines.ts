/*
 * Draws a row of pines along the lower edge, each shifted at random within its share of the width;
 * their crowns take the group's colour.
 */
import { place, type Random, repeat, WIDTH } from "../canvas";
import { pine } from "../things";

export const drawPines = (random: Random, count: number, color: string) =>
  `<g fill="${color}">${repeat(count, (index) =>
    place((index * WIDTH) / count + random(0, 50), random(770, 800), random(0.9, 1.6), pine),
  )}</g>`;
