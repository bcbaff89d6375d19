/*
 * Composes a savanna: a hazy mountain with a flat top, then plains with three acacias. The trees
 * grow from 0.6 to 1.9 the lower they stand, and the last plain is drawn before the nearest tree
 * so that it can't cover its trunk.
 */
import { HORIZON, place } from "../canvas";
import { drawHills } from "../land";
import { drawClouds, drawSun } from "../light";
import { acacia } from "../things";
import type { Scene } from "./Scene";

export const savanna: Scene = (random, light) =>
  [
    drawSun(random(350, 850), 350, light),
    drawClouds(random, 4, 220),
    `<path d="M120 490C360 440 430 290 560 280h90C780 300 860 440 1100 490Z" fill="${light.haze}"/>`,
    drawHills(random, { base: HORIZON + 20, height: 20, peaks: 6, color: "#b9925a" }),
    drawHills(random, { base: 600, height: 40, peaks: 4, color: "#cda45d" }),
    place(870, 610, 1, acacia),
    place(420, 580, 0.6, acacia),
    drawHills(random, { base: 730, height: 40, peaks: 5, color: "#a97f43" }),
    place(210, 760, 1.9, acacia),
  ].join("");
