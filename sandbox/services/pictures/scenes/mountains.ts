/*
 * Composes a mountain lake: two ranges, green hills, water, a near shore and pines. The far range
 * is lower, has more peaks and takes the colour of the haze, which sets it behind the nearer one.
 */
import { HORIZON } from "../canvas";
import { drawHills, drawMountains } from "../land";
import { drawClouds, drawSun, drawWater } from "../light";
import { drawPines } from "./drawPines";
import type { Scene } from "./Scene";

export const mountains: Scene = (random, light) => {
  // Shared by the sun and the glitter on the water.
  const sunX = random(300, 900);
  return [
    drawSun(sunX, 200, light),
    drawClouds(random, 4, 220),
    drawMountains(random, { base: HORIZON + 10, height: 240, peaks: 7, color: light.haze }),
    drawMountains(random, { base: HORIZON + 10, height: 330, peaks: 4, color: "#6b87a3" }),
    drawHills(random, { base: HORIZON + 10, height: 60, peaks: 7, color: "#4c7663" }),
    drawWater(random, ["#4a90ab", "#2f6f8f"], sunX),
    drawHills(random, { base: 760, height: 50, peaks: 4, color: "#35584a" }),
    drawPines(random, 15, "#21443c"),
  ].join("");
};
