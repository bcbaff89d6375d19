/*
 * Composes a desert with three mesas, a road and cacti. The mesas stand on y 560 while the ground
 * starts at 556 and is drawn later, so it covers their feet.
 */
import { HEIGHT, place, WIDTH } from "../canvas";
import { drawHills } from "../land";
import { drawClouds, drawSun } from "../light";
import { cactus } from "../things";
import type { Scene } from "./Scene";

/**
 * The width reaches to each side of x, so the foot is twice as wide. For x 240, width 260 and
 * height 190 the foot runs from -20 to 500 and the flat top from 84 to 383 at y 370.
 */
const mesa = (x: number, width: number, height: number, color: string) =>
  `<path d="M${x - width} 560L${x - width * 0.6} ${560 - height}H${x + width * 0.55}L${x + width} 560Z" fill="${color}"/>
<path d="M${x + width * 0.1} ${560 - height}H${x + width * 0.55}L${x + width} 560H${x + width * 0.3}Z" fill="#5c2420" opacity=".22"/>`;

export const canyon: Scene = (random, light) =>
  [
    drawSun(random(300, 900), 230, light),
    drawClouds(random, 4, 200),
    mesa(240, 260, 190, "#c98a72"),
    mesa(960, 300, 230, "#bf7558"),
    mesa(610, 170, 140, "#cf7f58"),
    `<rect y="556" width="${WIDTH}" height="${HEIGHT - 556}" fill="#d99a62"/>`,
    drawHills(random, { base: 680, height: 70, peaks: 4, color: "#c57f4d" }),
    `<path d="M590 556h20l190 244H380z" fill="#54545e"/><path d="M598 570h4l3 40h-10zM594 640h12l5 60h-22zM586 730h28l6 70h-40z" fill="#f5e3a8"/>`,
    place(170, 770, 1.3, cactus),
    place(1010, 730, 1, cactus),
    place(1110, 790, 1.5, cactus),
  ].join("");
