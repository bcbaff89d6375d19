/*
 * Draws a cabin in central perspective as SVG markup. Positions are given in metres from the eye,
 * and project turns them into picture coordinates by dividing by the depth; walls, bins and aisles
 * are flat shapes made this way. Seats are different: one is drawn flat as a symbol and then
 * reused, scaled to its depth. There is no depth test, so whatever comes later in the markup
 * covers what came before, and far things must be written first.
 */
import { HEIGHT, place, repeat, round, WIDTH } from "../canvas";
import type { CabinClass } from "./CabinClass";

/** The eye stands in the middle of the cabin; all in metres from there. */
const FLOOR = 1.45;
/**
 * Heights grow downwards as in SVG, which makes things above the eye negative. Floor and ceiling
 * are 2.35 metres apart.
 */
const CEILING = -0.9;
/**
 * Half the cabin's width; a side of -1 or 1 picks the left or right wall.
 */
const WALL = 2.66;
/**
 * Must stay above zero, because project divides by it. At 0.4 the walls lie some 3900 units from
 * the middle, far outside the picture, so the strips show no front edge.
 */
const NEAREST = 0.4;
const FARTHEST = 17;
const FIRST_ROW = 2.5;

const EYE = { x: WIDTH / 2, y: 330 };
/**
 * A metre at depth 1 is 590 units wide. At the first row, 2.5 metres away, it is 236, which puts
 * the floor at 330 + 1.45 * 236 = 672.
 */
const FOCUS = 590;

type Point = [x: number, y: number, depth: number];

const project = ([x, y, depth]: Point) =>
  `${round(EYE.x + (x * FOCUS) / depth)} ${round(EYE.y + (y * FOCUS) / depth)}`;

/**
 * The points must follow each other around the outline, as they are joined in order and the path
 * is then closed.
 */
const surface = (points: Point[], fill: string) =>
  `<path d="M${points.map(project).join("L")}Z" fill="${fill}"/>`;

/** A strip that runs the whole length of the cabin between two lines. */
const strip = (from: [x: number, y: number], to: [x: number, y: number], fill: string) =>
  surface(
    [
      [...from, NEAREST],
      [...to, NEAREST],
      [...to, FARTHEST],
      [...from, FARTHEST],
    ],
    fill,
  );

const drawWindow = (side: number, depth: number) => {
  // Twenty points in steps of 18 degrees around the window's middle; size widens the outline in
  // both directions.
  const outline = (size: number) =>
    Array.from({ length: 20 }, (_, index): Point => {
      const angle = (index / 10) * Math.PI;
      // An exponent below 1 pushes values towards the ends, 0.5 to about 0.66, which swells the
      // ellipse into a rounded rectangle. The sign is put back separately because a negative
      // number to a fractional power is NaN.
      const bend = (value: number) => Math.sign(value) * Math.abs(value) ** 0.6;
      return [
        side * WALL,
        -0.02 + bend(Math.sin(angle)) * 0.22 * size,
        depth + bend(Math.cos(angle)) * 0.14 * size,
      ];
    });
  // The larger white shape goes first and remains visible as a frame around the pane.
  return surface(outline(1.25), "#fff") + surface(outline(1), "url(#outside)");
};

/**
 * From back to front: wall, dark lower panel, windows, then the bins that hang before them. The
 * windows run from depth 16 down to 2, so nearer ones cover farther ones.
 */
const drawSide = (side: number, { wall }: CabinClass) =>
  [
    strip([side * WALL, -0.45], [side * WALL, FLOOR], wall),
    strip([side * WALL, 0.5], [side * WALL, FLOOR], "#2a3350"),
    repeat(26, (index) => drawWindow(side, FARTHEST - 1 - index * 0.56)),
    strip([side * WALL, -0.45], [side * 1.75, -0.42], "#c3c8d6"),
    strip([side * 1.75, -0.42], [side * 1.5, CEILING], "url(#bins)"),
    repeat(11, (index) => {
      // Joints between the bins, two centimetres wide, from depth 0.9 to 13.9.
      const depth = 0.9 + index * 1.3;
      return surface(
        [
          [side * 1.75, -0.42, depth],
          [side * 1.5, CEILING, depth],
          [side * 1.5, CEILING, depth + 0.02],
          [side * 1.75, -0.42, depth + 0.02],
        ],
        "#98a1b8",
      );
    }),
    strip([side * 1.5, CEILING], [side * 1.38, CEILING - 0.04], "url(#light)"),
  ].join("");

/** The bins above the middle seats, with the lamps below them. */
const drawMiddleBins = () =>
  [
    strip([-0.86, CEILING], [-0.62, -0.56], "url(#bins)"),
    strip([0.86, CEILING], [0.62, -0.56], "url(#bins)"),
    strip([-0.62, -0.56], [0.62, -0.56], "#cdd3e2"),
    strip([-0.2, -0.56], [0.2, -0.56], "#b4bccf"),
    strip([-0.64, -0.56], [-0.58, -0.56], "url(#light)"),
    strip([0.64, -0.56], [0.58, -0.56], "url(#light)"),
  ].join("");

/**
 * The floor between 1.02 and 1.46 metres from the middle, with a glowing line of 1.5 centimetres
 * along each edge.
 */
const drawAisle = (side: number, { glow }: CabinClass) =>
  strip([side * 1.02, FLOOR], [side * 1.46, FLOOR], "#38456a") +
  strip([side * 1.02, FLOOR], [side * 1.035, FLOOR], glow) +
  strip([side * 1.445, FLOOR], [side * 1.46, FLOOR], glow);

/** Stands on 0,0; 100 units are a metre. */
const drawSeat = ({ seatWidth, height, headrest, isLieFlat }: CabinClass) => {
  // From metres to the symbol's units: an economy seat is 47 wide and its top lies at -114, since
  // up is negative. drawRow divides by 100 again.
  const width = seatWidth * 100;
  const half = width / 2;
  const top = -height * 100;
  // A lie-flat seat stands in a shell, an outer shape with a darker one inside it. It reaches 15
  // units past the seat on either side and is placed before the seat's own parts so that they
  // cover it.
  const shell = isLieFlat
    ? `<path d="M${-half - 15} 0V${top + 18}Q${-half - 15} ${top - 6} ${-half + 9} ${top - 6}H${half - 9}Q${half + 15} ${top - 6} ${half + 15} ${top + 18}V0Z" fill="url(#shell)"/>
<path d="M${-half - 5} 0V${top + 18}Q${-half - 5} ${top + 3} ${-half + 9} ${top + 3}H${half - 9}Q${half + 5} ${top + 3} ${half + 5} ${top + 18}V0Z" fill="#3b3444"/>`
    : "";
  const pillow = isLieFlat
    ? `<rect x="-24" y="-84" width="48" height="28" rx="9" fill="#fff"/><rect x="-24" y="-71" width="48" height="5" fill="${headrest}"/>`
    : "";
  return `<ellipse cy="-3" rx="${half + 8}" ry="7" fill="#0b1226" opacity=".5"/>${shell}<path d="M${-half + 6}-34H${half - 6}L${half - 10}-4H${-half + 10}Z" fill="#141b2b"/>
<rect x="${-half + 2}" y="${top + 4}" width="${width - 4}" height="${-top - 34}" rx="9" fill="url(#fabric)"/>
<path d="M${-half + 9} ${top + 40}V-58M${half - 9} ${top + 40}V-58" stroke="#000" stroke-opacity=".16" stroke-width="1.200"/>
<rect x="${-half + 6}" y="${top}" width="${width - 12}" height="30" rx="8" fill="url(#headrest)"/>${pillow}
<path d="M${-half + 2}-54Q0-62 ${half - 2}-54V-36Q${half - 2}-30 ${half - 8}-30H${-half + 8}Q${-half + 2}-30 ${-half + 2}-36Z" fill="url(#cushion)"/>
${[-1, 1].map((side) => `<rect x="${side * half - 2.5}" y="-68" width="5" height="44" rx="2.500" fill="#171d29"/><rect x="${side * half - 3}" y="-70" width="6" height="7" rx="3" fill="#566076"/>`).join("")}`;
};

/**
 * Each seat is set on the floor at its depth, with a scale of 2.36 in the first row.
 */
const drawRow = (depth: number, { seats }: CabinClass) =>
  seats
    .map((x) =>
      place(
        EYE.x + (x * FOCUS) / depth,
        EYE.y + (FLOOR * FOCUS) / depth,
        FOCUS / depth / 100,
        '<use href="#seat"/>',
      ),
    )
    .join("");

/** The whole cabin from its front, with the seats facing the viewer. */
export const drawFromFront = (cabin: CabinClass) => {
  const { fabric, shade, headrest, glow, pitch } = cabin;
  // Only full pitches count: 14.5 metres hold 18 economy rows at 0.8 but 9 business rows at 1.5.
  // Rows are written from the farthest to the nearest, and the haze goes in just before row 2, so
  // it veils the rows behind and leaves the three nearest clear.
  const rows = Math.floor((FARTHEST - FIRST_ROW) / pitch);
  return `<defs>
<linearGradient id="outside" x2="0" y2="1"><stop stop-color="#8cc8f2"/><stop offset="1" stop-color="#fdf6e6"/></linearGradient>
<linearGradient id="bins" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#d5dae6"/></linearGradient>
<linearGradient id="fabric" x2="0" y2="1"><stop stop-color="${fabric}"/><stop offset="1" stop-color="${shade}"/></linearGradient>
<linearGradient id="cushion" x2="0" y2="1"><stop stop-color="${fabric}"/><stop offset=".5" stop-color="${fabric}"/><stop offset="1" stop-color="${shade}"/></linearGradient>
<linearGradient id="headrest" x2="0" y2="1"><stop stop-color="${headrest}"/><stop offset="1" stop-color="${headrest}" stop-opacity=".82"/></linearGradient>
<linearGradient id="shell" x2="1"><stop stop-color="#8a6748"/><stop offset=".5" stop-color="#b08a63"/><stop offset="1" stop-color="#7a5a3e"/></linearGradient>
<linearGradient id="light" x2="0" y2="1"><stop stop-color="${glow}"/><stop offset="1" stop-color="#fff"/></linearGradient>
<radialGradient id="mood" cx=".5" cy=".41" r=".62"><stop stop-color="${glow}" stop-opacity=".85"/><stop offset=".5" stop-color="${glow}" stop-opacity=".3"/><stop offset="1" stop-color="${glow}" stop-opacity=".12"/></radialGradient>
<radialGradient id="haze" cx=".5" cy=".44" r=".3"><stop stop-color="${glow}" stop-opacity=".6"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient>
<radialGradient id="edge" cx=".5" cy=".45" r=".75"><stop offset=".6" stop-color="#0d1533" stop-opacity="0"/><stop offset="1" stop-color="#0d1533" stop-opacity=".38"/></radialGradient>
<g id="seat">${drawSeat(cabin)}</g></defs>
<rect width="${WIDTH}" height="${HEIGHT}" fill="#eef1f8"/>
${strip([-1.5, CEILING], [1.5, CEILING], "#eceff8")}${strip([-WALL, FLOOR], [WALL, FLOOR], "#242d47")}
${drawAisle(-1, cabin)}${drawAisle(1, cabin)}${drawSide(-1, cabin)}${drawSide(1, cabin)}${drawMiddleBins()}
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#mood)"/>
${repeat(rows, (index) => {
  const row = rows - 1 - index;
  return (
    (row === 2 ? `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#haze)"/>` : "") +
    drawRow(FIRST_ROW + row * pitch, cabin)
  );
})}
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#edge)"/>`;
};
