/*
 * Composes a beach from back to front: sun, clouds, hazy hills, sea, a boat, and then foam, sand
 * and palms. The sand repeats the curve of the foam 14 lower, which leaves a white rim along the
 * water.
 */
import { HORIZON, place } from "../canvas";
import { drawHills } from "../land";
import { drawClouds, drawSun, drawWater } from "../light";
import { palm, sailingBoat } from "../things";
import type { Scene } from "./Scene";

export const beach: Scene = (random, light) => {
  // Drawn once and shared, so the glitter lies below the sun.
  const sunX = random(420, 900);
  return [
    drawSun(sunX, 300, light),
    drawClouds(random, 5),
    drawHills(random, { base: HORIZON + 4, height: 60, peaks: 5, color: light.haze }),
    drawWater(random, ["#2a93b5", "#5fd0c5"], sunX),
    place(random(600, 1000), HORIZON + 60, 0.9, sailingBoat),
    `<path d="M0 690C240 610 520 640 760 690S1080 740 1200 700V800H0Z" fill="#fff" opacity=".65"/>
<path d="M0 704C240 624 520 654 760 704S1080 754 1200 714V800H0Z" fill="#f3dcb0"/>`,
    place(150, 740, 1.4, palm),
    place(300, 760, 1.1, palm),
    place(1090, 770, 1.2, palm),
  ].join("");
};
