import svgpath from "svgpath";
import { circle } from "../../icons/drawing";

/** From the back to the front. White is what things are made of, the last five belong to badges and marks. */
export const colors = {
  white: "#fff",
  blue: "#006BAC",
  black: "#000",
  ring: "#111",
  green: "#00934E",
  red: "#E01D14",
  sepaBlue: "#10298E",
  sepaYellow: "#FFBE00",
} as const;
export type Color = keyof typeof colors;

/** An area, or a line when it has a width, and the lines that are left out of it. */
export interface Stroke {
  color: Color;
  path: string;
  width: number;
  gaps?: { path: string; width: number };
}

/** Things in the order in which they hide each other. */
export type Scene = Stroke[];

const LINE_WIDTH = 1.5;
const REACH = 120;

export const solid = (path: string, color: Color = "black"): Scene => [{ color, path, width: 0 }];

export const line = (path: string, width = LINE_WIDTH, color: Color = "black"): Scene => [
  { color, path, width },
];

export const outlined = (path: string, width = LINE_WIDTH): Scene => [
  ...solid(path, "white"),
  ...line(path, width),
];

/** Blue and white, with the stripes upright unless they are turned. */
export const striped = (path: string, { step = 4, turn = 0, width = LINE_WIDTH } = {}): Scene => {
  const count = Math.floor(REACH / step);
  const gaps = Array.from({ length: 2 * count }, (_, index) => {
    const x = (index - count) * step;
    return `M${x} ${-2 * REACH}V${2 * REACH}`;
  }).join("");
  return [
    ...solid(path, "white"),
    {
      ...{ color: "blue", path, width: 0 },
      gaps: {
        path: svgpath(gaps)
          .rotate(turn)
          .translate(REACH / 2, 0)
          .toString(),
        width: step / 2,
      },
    },
    ...line(path, width),
  ];
};

interface Placement {
  x?: number;
  y?: number;
  rotate?: number;
  scale?: number;
}

/** Lines keep their width, so that all things have one weight. */
export const place = (scene: Scene, { x = 0, y = 0, rotate = 0, scale = 1 }: Placement): Scene => {
  const move = (path: string) =>
    svgpath(path).scale(scale).rotate(rotate).translate(x, y).toString();
  return scene.map(({ gaps, path, ...stroke }) => ({
    ...stroke,
    path: move(path),
    ...(gaps && { gaps: { path: move(gaps.path), width: gaps.width * scale } }),
  }));
};

/** The whole picture larger, lines and all. */
export const enlarge = (scene: Scene, factor: number): Scene =>
  place(scene, { scale: factor }).map((stroke) => ({ ...stroke, width: stroke.width * factor }));

export const tick = (x: number, y: number, scale = 1) =>
  place(line("M-2.6 .2L-.7 2.1L2.8-2.1"), { x, y, scale });

export const box = (x: number, y: number, width: number, height: number, radius = 1.5) =>
  `M${x + radius} ${y}h${width - 2 * radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}v${height - 2 * radius}a${radius} ${radius} 0 0 1-${radius} ${radius}h-${width - 2 * radius}a${radius} ${radius} 0 0 1-${radius}-${radius}v-${height - 2 * radius}a${radius} ${radius} 0 0 1 ${radius}-${radius}z`;

export const cloud = (x: number, y: number, scale = 1) =>
  place(outlined("M3 10A4.2 4.2 0 0 1 3.4 1.7A6.2 6.2 0 0 1 14.8-.8A5.4 5.4 0 0 1 21.6 10Z"), {
    x,
    y,
    scale,
  });

export const sky = [...cloud(8, 24), ...cloud(134, 17, 0.85)];
export const horizon = line("M6 74.5H10M14 74.5H146M150 74.5H155");

export const globe = (x: number, y: number, radius: number): Scene => [
  ...outlined(circle(x, y, radius)),
  ...place(line("M-1 0H1M0-1V1M0-1C-.75-.6-.75 .6 0 1M0-1C.75-.6 .75 .6 0 1", 1), {
    x,
    y,
    scale: radius,
  }),
];

/** Seen from above with its nose up, 24 by 24. */
export const aeroplane =
  "M0-12C1.4-12 2.2-10.2 2.2-8.4V-3.6L11.5 2.4V5.6L2.2 2.8V7.4L5.2 9.6V12L0 10.6L-5.2 12V9.6L-2.2 7.4V2.8L-11.5 5.6V2.4L-2.2-3.6V-8.4C-2.2-10.2-1.4-12 0-12Z";
