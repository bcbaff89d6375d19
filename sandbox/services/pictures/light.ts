/*
 * Supplies the colours of the hour and the parts of a picture that depend on them: sky, sun,
 * clouds and water. A Light is chosen once per picture and handed to the sky and the scene, which
 * keeps them in tune. The water takes its own colours but needs the x of the sun, because its 26
 * strips of glitter lie around that x. They start 6 below the horizon, 9 apart, and grow wider and
 * more scattered towards the viewer.
 */
import { HEIGHT, HORIZON, place, type Random, repeat, WIDTH } from "./canvas";

/** The colours that the hour gives to sky, sun and distance. */
export interface Light {
  sky: [top: string, middle: string, bottom: string];
  sun: string;
  haze: string;
}

/**
 * Daylight only; night stays outside this list so that chooseLight can't pick it.
 */
const lights: Light[] = [
  { sky: ["#3f94d1", "#8cc7ea", "#dff1f7"], sun: "#fffbe6", haze: "#9fc3d8" },
  { sky: ["#4c86c0", "#f3bf8f", "#ffe5b8"], sun: "#fff1c4", haze: "#c39a93" },
  { sky: ["#54559c", "#e08593", "#ffcf98"], sun: "#ffe3ad", haze: "#96678c" },
];

/**
 * The cast relies on random staying below its upper bound, since an index equal to the length
 * would find no light.
 */
export const chooseLight = (random: Random): Light =>
  lights[Math.floor(random(0, lights.length))] as Light;

export const night: Light = {
  sky: ["#0c1f45", "#1e4a6d", "#3f8289"],
  sun: "#eaf6ff",
  haze: "#2c5c78",
};

/**
 * Drawn around 0,0, so that place can move and scale it.
 */
const cloud =
  '<path d="M-90 20a26 26 0 0 1 8-51 42 42 0 0 1 76-18 34 34 0 0 1 56 18 26 26 0 0 1 34 51z" fill="#fff"/>';

/**
 * The lowest value is the largest y a cloud may get, so a greater number lets clouds hang further
 * down. It should stay above 80, the upper limit of their position.
 */
export const drawClouds = (random: Random, count: number, lowest = 260) =>
  repeat(
    count,
    () =>
      `<g opacity="${random(0.35, 0.8).toFixed(2)}">${place(random(0, WIDTH), random(80, lowest), random(0.5, 1.3), cloud)}</g>`,
  );

/**
 * The wide, faint circles come first, so the solid disc of radius 48 ends up on top. The opacities
 * are matched to the radii by index.
 */
export const drawSun = (x: number, y: number, { sun }: Light) =>
  [150, 95, 48]
    .map(
      (r, index) =>
        `<circle cx="${x}" cy="${y}" r="${r}" fill="${sun}" opacity="${[0.16, 0.28, 1][index]}"/>`,
    )
    .join("");

/**
 * The gradient is found by its id "sky", which must therefore stay unique within the picture.
 */
export const drawSky = ({
  sky,
}: Light) => `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
<stop offset="0" stop-color="${sky[0]}"/><stop offset=".6" stop-color="${sky[1]}"/><stop offset="1" stop-color="${sky[2]}"/>
</linearGradient></defs><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>`;

/** The sea up to the horizon, with the light glittering below the sun. */
export const drawWater = (random: Random, colors: [far: string, near: string], sunX: number) =>
  `<defs><linearGradient id="water" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${colors[0]}"/><stop offset="1" stop-color="${colors[1]}"/></linearGradient></defs>
<rect y="${HORIZON}" width="${WIDTH}" height="${HEIGHT - HORIZON}" fill="url(#water)"/>${repeat(
    26,
    (index) => {
      const y = HORIZON + 6 + index * 9;
      const width = random(20, 70) + index * 4;
      const x = sunX + random(-1, 1) * (30 + index * 7) - width / 2;
      return `<rect x="${x.toFixed(0)}" y="${y}" width="${width.toFixed(0)}" height="3" rx="1.5" fill="#fff" opacity=".35"/>`;
    },
  )}`;
