/*
 * Composes a snowy night with stars and northern lights above mountains, hills and pines. It
 * ignores the light it is given and uses fixed colours. The blur filter defined at the start is
 * what the aurora refers to by the id "glow", so the two must stay together.
 */
import { type Random, repeat, round, WIDTH } from "../canvas";
import { drawHills, drawMountains } from "../land";
import { drawPines } from "./drawPines";
import type { Scene } from "./Scene";

/**
 * Draws four bands, 46 apart from y 150 to 288, with one colour for each; more bands would need
 * more colours.
 */
const drawAurora = (random: Random) =>
  repeat(4, (index) => {
    const y = 150 + index * 46;
    const color = ["#6ef0b8", "#58d6c9", "#8fe388", "#9b8cf0"][index];
    // The upper edge runs to the right, drops by 40 to 90, and a lower edge leads back to the
    // left, so each band is a closed area that can be filled.
    return `<path d="M-50 ${y}C250 ${round(y - random(60, 160))} 420 ${round(y + random(40, 150))} 700 ${y}S1050 ${round(y - 120)} 1260 ${round(y - random(0, 80))}v${round(random(40, 90))}C1000 ${y} 900 ${y + 130} 640 ${y + 90}S200 ${y} -50 ${y + 100}Z" fill="${color}" opacity=".38" filter="url(#glow)"/>`;
  });

export const northernNight: Scene = (random) =>
  [
    '<defs><filter id="glow" x="-20%" y="-60%" width="140%" height="220%"><feGaussianBlur stdDeviation="22"/></filter></defs>',
    repeat(
      70,
      () =>
        `<circle cx="${round(random(0, WIDTH))}" cy="${round(random(0, 400))}" r="${round(random(0.8, 2.4))}" fill="#fff" opacity=".8"/>`,
    ),
    drawAurora(random),
    drawMountains(random, { base: 580, height: 250, peaks: 5, color: "#3a5f80" }),
    drawHills(random, { base: 620, height: 70, peaks: 5, color: "#a9c9dc" }),
    drawHills(random, { base: 740, height: 60, peaks: 4, color: "#dcecf4" }),
    drawPines(random, 11, "#15303f"),
  ].join("");
