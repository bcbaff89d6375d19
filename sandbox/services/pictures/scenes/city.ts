/*
 * Composes a skyline behind water, with two rows of houses, a quay and a strip of green with round
 * trees. The back row is taller, hazy and half transparent, and the front row stands 20 lower and
 * covers its feet. The water is moved down by 60 so that it begins where the front row ends.
 */
import { HORIZON, place, type Random, repeat, round, WIDTH } from "../canvas";
import { drawClouds, drawSun, drawWater } from "../light";
import type { Scene } from "./Scene";

const drawHouses = (random: Random, base: number, highest: number, color: string) => {
  // Starts outside the picture, so the first house is cut by the edge.
  let x = -20;
  let houses = "";
  while (x < WIDTH) {
    const width = random(46, 92);
    const height = random(highest * 0.35, highest);
    const top = base - height;
    houses += `<rect x="${round(x)}" y="${round(top)}" width="${round(width)}" height="${round(height)}" fill="${color}"/>`;
    // A window needs 26 of height and 15 of width: a house 72 wide and 130 high has 5 rows of 4.
    // The 12 taken off the width keeps the last column inside the wall.
    houses += repeat(Math.floor(height / 26), (row) =>
      repeat(Math.floor((width - 12) / 15), (column) =>
        random(0, 1) > 0.45
          ? `<rect x="${round(x + 8 + column * 15)}" y="${round(top + 12 + row * 26)}" width="7" height="11" fill="#ffe7ac" opacity=".7"/>`
          : "",
      ),
    );
    // A negative gap lets houses overlap slightly. The step is still at least 42, so the loop
    // ends.
    x += width + random(-4, 12);
  }
  return houses;
};

export const city: Scene = (random, light) => {
  const sunX = random(300, 900);
  return [
    drawSun(sunX, 250, light),
    drawClouds(random, 5),
    `<g opacity=".55">${drawHouses(random, HORIZON + 40, 300, light.haze)}</g>`,
    drawHouses(random, HORIZON + 60, 190, "#3f5573"),
    `<g transform="translate(0 60)">${drawWater(random, ["#3d7fa3", "#2f6289"], sunX)}</g>`,
    `<path d="M0 ${HORIZON + 60}H1200v10H0z" fill="#2b3d55"/>`,
    `<path d="M0 740C300 700 700 760 1200 720V800H0Z" fill="#3e6a4e"/>`,
    repeat(9, (index) =>
      place(60 + index * 140, 770, random(0.7, 1.1), '<circle r="44" cy="-20" fill="#2f5741"/>'),
    ),
  ].join("");
};
