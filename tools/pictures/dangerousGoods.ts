/*
 * Draws small pictures of dangerous goods from a few helpers that return SVG text, and makes a
 * recipe of each. Pieces are joined by adding strings, so a later piece lies over an earlier one.
 * The tile wraps them in a group that sets a black outline, which pieces inherit unless they say
 * otherwise. All coordinates are on a grid of 46 units, painted at three pixels a unit.
 */
import type { Recipe } from "./Recipe";

const BLUE = "#006bac";
const PALE_BLUE = "#b5dbf1";
const AMBER = "#ffae00";
const RED = "#e01d14";
const GREEN = "#00934e";
const GREY = "#c9c4b8";
/**
 * Also the colour of the outline that the tile's group sets.
 */
const BLACK = "#111";

/**
 * Names no stroke of its own and so gets the group's outline, half of which lies outside the path.
 */
const shape = (path: string, fill = "#fff") => `<path d="${path}" fill="${fill}"/>`;
/**
 * Sets its own colour and width but inherits the round ends and corners. Two calls with the same
 * path, a wide black one and then a narrower coloured one, give a coloured line with a black rim.
 */
const line = (path: string, width = 1.5, color = BLACK) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}"/>`;
/** Without an outline: marks on a thing and light on it. */
const mark = (path: string, fill = BLACK) => `<path d="${path}" fill="${fill}" stroke="none"/>`;
const box = (x: number, y: number, width: number, height: number, radius: number, fill = "#fff") =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
/**
 * With the group's outline, unlike dot, which is only its filling.
 */
const disc = (x: number, y: number, radius: number, fill = "#fff") =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const dot = (x: number, y: number, radius: number, fill = BLACK) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" stroke="none"/>`;
/**
 * The content is scaled first, then turned, then moved, so its own 0,0 ends up at x, y. That is
 * why the pieces meant for it are drawn around 0,0. The scale applies to outlines too: at 0.85 the
 * usual 1.5 becomes about 1.3.
 */
const move = (content: string, x: number, y: number, rotate = 0, scale = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${rotate}) scale(${scale})">${content}</g>`;

/** Burns upwards from its middle. */
const flame =
  shape(
    "M.6-7.5C5-4 6 -.8 5.4 2A5.5 5.5 0 0 1-5.4 2C-5.8-1-4-2.4-3.2-5C-1.6-4.4-.6-5.4 .6-7.5Z",
    AMBER,
  ) + mark("M.3-1.4C2.4 .4 2.8 1.6 2.4 3A2.5 2.5 0 0 1-2.4 3C-2.7 1.4-.6 .8 .3-1.4Z", "#fff");
/**
 * Its colour occurs once in the text, which lets the spare batteries turn it white by replacing
 * the first match.
 */
const bolt = mark("M1.5-6L-4 1.2H-.6L-1.8 6L4-1.6H.5Z");

/**
 * A star around 0,0 whose first tip points straight up. The corners alternate between the outer
 * and the inner radius, so a star of 8 points has 16 corners, 22.5 degrees apart.
 */
const spark = (points: number, outer: number, inner: number) => {
  const corners = Array.from({ length: 2 * points }, (_, index) => {
    const radius = index % 2 ? inner : outer;
    const angle = (Math.PI * index) / points;
    // The y is negated because SVG counts downwards. For 8 points with radii 7 and 3.4 the first
    // corner is "0.00 -7.00" and the second "1.30 -3.14".
    return `${(radius * Math.sin(angle)).toFixed(2)} ${(-radius * Math.cos(angle)).toFixed(2)}`;
  });
  return shape(`M${corners.join("L")}Z`, AMBER);
};

/**
 * One blade, pointing up, with its arcs centred on 0,0 at radii of 12.4 and 4.2. The sign turns it
 * by 180, 300 and 420 degrees, which puts one blade at the bottom and two at the upper left and
 * right.
 */
const bladeOfTrefoil = mark(
  "M-2.1-3.7L-6.2-10.8A12.4 12.4 0 0 1 6.2-10.8L2.1-3.7A4.2 4.2 0 0 0-2.1-3.7Z",
);

/** The rings of a pair of scissors. */
const HANDLES =
  "M6.4 34.2a3.7 4 0 1 0 7.4 0a3.7 4 0 1 0-7.4 0ZM17.2 34.2a3.7 4 0 1 0 7.4 0a3.7 4 0 1 0-7.4 0Z";

/**
 * Each key becomes the name of a file, so a renamed key writes a new picture and leaves the old
 * file in place. Within an entry the order is the order of painting: the scissors' rings are drawn
 * 4.4 wide in black and then 1.8 wide in red, which leaves a rim of 1.3 on either side. Reversed,
 * the red would vanish. Handles and stands likewise come before the bodies that cover their ends.
 */
const pictures: Record<string, string> = {
  "explosives_incendiary-substances_fireworks":
    line("M19.5 18C19 11.5 24.5 14.5 27.5 11.5") +
    move(spark(8, 7, 3.4), 32.5, 11) +
    [8, 15.5, 23].map((x) => box(x, 17.5, 7.5, 22, 2, RED)).join("") +
    box(7, 25, 24.5, 6.5, 1),
  "flammale-liquids":
    line("M15 13.5V9H24V13.5", 2.6) +
    shape("M29 16.5L34.5 9.5L38 12.2L32.5 19.5Z", GREY) +
    shape("M10 16.5A3 3 0 0 1 13 13.5H26.5L34 21V37A3 3 0 0 1 31 40H13A3 3 0 0 1 10 37Z", RED) +
    move(flame, 22, 28.5, 0, 1.05),
  "paint_corrosive-substances":
    line("M9.5 17C9.5 3.5 36.5 3.5 36.5 17") +
    shape("M9.5 16L11.5 38C11.7 40 34.3 40 34.5 38L36.5 16Z") +
    shape(
      "M9.5 16A13.5 4.2 0 0 1 36.5 16C36.5 18 34.6 19 32 19.7V25A2.4 2.4 0 0 1 27.2 25V20.3C26 20.4 24.6 20.4 23 20.4V31.5A2.6 2.6 0 0 1 17.8 31.5V20C12.8 19.2 9.5 18 9.5 16Z",
      BLUE,
    ),
  "gas-cylinders_camping-gas":
    shape("M12 13V8.5H19V13") +
    shape("M7 21A8.5 8.5 0 0 1 24 21V38A2 2 0 0 1 22 40H9A2 2 0 0 1 7 38Z", BLUE) +
    mark("M7.7 25.5H23.3V30.5H7.7Z", "#fff") +
    move(flame, 33.5, 16.5, 0, 0.9) +
    shape("M30 22.5H37L35.5 25.5H31.5Z", GREY) +
    line("M33.5 25.5V30") +
    shape(
      "M27.5 34A6 4.5 0 0 1 39.5 34V38.5A1.5 1.5 0 0 1 38 40H29A1.5 1.5 0 0 1 27.5 38.5Z",
      AMBER,
    ),
  "poisons_household-chemicals":
    box(18, 5.5, 10, 6, 1.5, BLACK) +
    shape(
      "M19 11.5H27V15C27 18 34 18.5 34 24V37A3 3 0 0 1 31 40H15A3 3 0 0 1 12 37V24C12 18.5 19 18 19 15Z",
      GREEN,
    ) +
    mark("M23 21.5A6.8 6.4 0 0 1 27.6 32.6V35.5H18.4V32.6A6.8 6.4 0 0 1 23 21.5Z", "#fff") +
    dot(20.2, 28.2, 1.9) +
    dot(25.8, 28.2, 1.9) +
    line("M21.6 33.2V35.5M24.4 33.2V35.5", 1),
  "radioactive-substances":
    disc(23, 23, 16.5, AMBER) +
    [0, 120, 240].map((angle) => move(bladeOfTrefoil, 23, 23, angle + 180)).join("") +
    dot(23, 23, 2.6),
  "defense-devices_sprays":
    [
      [16.5, 13.5],
      [12, 10.5],
      [12, 13.5],
      [12, 16.5],
      [7, 7.5],
      [7, 11.5],
      [7, 15.5],
      [7, 19.5],
    ]
      .map(([x = 0, y = 0]) => dot(x, y, 1.35, RED))
      .join("") +
    shape("M21 17V12A2 2 0 0 1 23 10H31A4 4 0 0 1 35 14V17Z", RED) +
    box(19.5, 17, 17, 23, 2.5, BLACK) +
    mark("M28 21.5L33.5 23.5V28C33.5 31.6 31.3 34 28 35.5C24.7 34 22.5 31.6 22.5 28V23.5Z", "#fff"),
  "self-balancing-devices":
    line("M23 31V8.5", 3) +
    line("M15.5 8.5H30.5", 3.4) +
    box(11, 29, 24, 5.5, 2, BLUE) +
    box(5.5, 22.5, 7, 17.5, 3, GREY) +
    box(33.5, 22.5, 7, 17.5, 3, GREY),
  "e-bikes":
    disc(12, 30.5, 7.6) +
    disc(34, 30.5, 7.6) +
    line("M12 30.5L18 19H30L22 30.5ZM16.5 15.5L22 30.5M13.5 15.5H19.5M34 30.5L28.5 13H33.5", 1.9) +
    line("M28.6 21L23.4 28.4", 5.4) +
    line("M28.6 21L23.4 28.4", 2.6, AMBER) +
    move(bolt, 7.5, 11.5, 0, 0.85),
  "battery-powered-devices":
    line("M13.5 14V10.5A3 3 0 0 1 16.5 7.5H29.5A3 3 0 0 1 32.5 10.5V14", 2.6) +
    box(6, 13.5, 34, 26, 4, BLUE) +
    box(11, 19, 21, 14.5, 2.5) +
    box(32, 23.2, 3, 6, 1) +
    mark("M13.2 21.2H29.8V31.3H13.2Z", AMBER) +
    move(bolt, 21.5, 26.2, 0, 0.8),
  firearms_ammunition:
    shape("M21.5 22.5H29.5V25A4 4 0 0 1 25.5 29H20Z") +
    shape(
      "M6 13.5H38.5A1.5 1.5 0 0 1 40 15V22.5H20.5L16.5 37A2 2 0 0 1 14.5 38.5H8.5A2 2 0 0 1 6.6 35.8L10.5 22.5H6Z",
      GREY,
    ) +
    line("M6.5 18H40") +
    [27, 33.5]
      .map((x) =>
        shape(
          `M${x} 40V34.5C${x} 32 ${x + 1.2} 30.5 ${x + 2.2} 29.5C${x + 3.2} 30.5 ${x + 4.4} 32 ${x + 4.4} 34.5V40Z`,
          AMBER,
        ),
      )
      .join(""),
  "sharp-pointy-objects":
    shape("M30 6C36.5 9 38 17 37.5 25.5H30Z", GREY) +
    box(30, 25.5, 6.5, 14.5, 2.5, BLUE) +
    shape("M9.5 6.5C12 12 15.5 19 19.5 27.5L16.6 29C12.6 21 9.6 14 9.5 6.5Z") +
    shape("M21.5 6.5C19 12 15.5 19 11.5 27.5L14.4 29C18.4 21 21.4 14 21.5 6.5Z") +
    line(HANDLES, 4.4) +
    line(HANDLES, 1.8, RED) +
    dot(15.5, 21.5, 1),
  "blunt-instruments":
    shape("M7.2 36.8L9.8 39.4L21 29.6L38.6 13.5C42 10 36.4 4.2 32.8 7.4L16.8 25.2Z", AMBER) +
    shape("M5.8 35.6L10.6 40.4L8.6 41.2L5 37.6Z", BLACK) +
    disc(33, 32.5, 7) +
    line("M28.4 27.8C31 30.5 31 34.5 28.4 37.2M37.6 27.8C35 30.5 35 34.5 37.6 37.2", 1.2, RED),
  "workmen-tools":
    move(
      shape(
        "M-2.4 18A2.4 2.4 0 0 0 2.4 18V-6.5A6.6 6.6 0 0 0 3.4-18V-12L0-10L-3.4-12V-18A6.6 6.6 0 0 0-2.4-6.5Z",
        GREY,
      ),
      24,
      23,
      42,
    ) +
    move(
      box(-2.3, -13, 4.6, 32, 2, AMBER) +
        shape("M-9.5-18H-4.5V-17H3.5C7.5-17 10-14.5 11-10C8.5-12 6-12 3.5-11H-4.5V-10H-9.5Z", BLUE),
      23.5,
      24,
      -42,
    ),
  "liquids-aerosols_gels_o100":
    line("M14 13V8.5H7.5") +
    box(10.5, 12.5, 7, 4.5, 1) +
    box(5.5, 17, 17, 23, 4, BLUE) +
    box(9, 24, 10, 9, 1) +
    box(29.5, 7, 6, 5, 1.2) +
    shape(
      "M26.5 16.5A6 5 0 0 1 38.5 16.5V38.5A1.5 1.5 0 0 1 37 40H28A1.5 1.5 0 0 1 26.5 38.5Z",
      PALE_BLUE,
    ) +
    mark("M27.2 22H37.8V31H27.2Z", RED),
  powder:
    move(line("M0 0V-12", 2.8), 27, 19, 35) +
    shape("M9 19C13 16 16 9.5 20.5 10C25.5 10.5 30 16 37 19Z") +
    dot(17.5, 15.5, 0.8) +
    dot(22, 13.8, 0.8) +
    dot(24.5, 16.6, 0.8) +
    box(7, 18.5, 32, 4.5, 1.5, GREY) +
    shape("M9 23H37V37A3 3 0 0 1 34 40H12A3 3 0 0 1 9 37Z", BLUE) +
    mark("M9.8 28H36.2V34.5H9.8Z", "#fff"),
  "spare-batteries":
    box(10, 6.5, 5.5, 4, 1, GREY) +
    box(6.5, 10.5, 12.5, 29.5, 2.5, BLACK) +
    mark("M7.2 12.9A1.7 1.7 0 0 1 8.9 11.2H16.6A1.7 1.7 0 0 1 18.3 12.9V20.5H7.2Z", AMBER) +
    line("M12.75 13.8V18M10.65 15.9H14.85", 1.4) +
    box(23, 10.5, 17, 29.5, 3.5, BLUE) +
    box(28, 7.2, 7, 3.3, 0.8) +
    move(bolt, 31.5, 23, 0, 1).replace(BLACK, "#fff") +
    [27.5, 31.5, 35.5].map((x) => dot(x, 35, 1.1, "#fff")).join(""),
  "e-cigarettes_personal-vaporizers":
    shape("M22.5 19.5A4.5 4.5 0 0 1 23 10.6A6.5 6.5 0 0 1 35 9A5.3 5.3 0 0 1 36 19.5Z", PALE_BLUE) +
    move(
      box(-3.8, -9, 7.6, 29, 2.2, BLUE) +
        box(-2.4, -16, 4.8, 7, 1.6, BLACK) +
        box(-3.8, -9, 7.6, 6, 1, AMBER) +
        dot(0, 2, 1.5, "#fff"),
      21,
      25,
      42,
    ),
  "liquids-aerosols_u100":
    box(5, 10.5, 36, 29.5, 3.5, "#e4f3fb") +
    box(12.5, 19.5, 5, 4, 1) +
    box(10, 23.5, 10, 13, 2.5, BLUE) +
    shape("M25 20.5H35L33.5 33H26.5Z", AMBER) +
    box(27, 33, 6, 3.8, 1) +
    box(4, 7, 38, 6, 2) +
    line("M8 10H32", 1.5, BLUE) +
    box(32, 5.6, 5, 8.8, 1.5, RED),
  "lighter_box-matches":
    move(flame, 15, 11, 0, 0.85) +
    shape("M9.5 22V17.5H20.5V22", GREY) +
    disc(18.5, 18, 2.2) +
    box(8, 22, 14, 18, 2.5, RED) +
    mark("M11 25.5H13V36.5H11Z", "#fff") +
    line("M33.5 40V17", 2.8) +
    line("M33.5 39.5V17", 0.9, AMBER) +
    `<ellipse cx="33.5" cy="14" rx="3" ry="4.2" fill="${RED}"/>`,
};

/**
 * The background stays outside the group and so has no outline. What the group sets is only a
 * default: line brings its own colour and width, and mark and dot switch the stroke off. The round
 * joins keep sharp corners, such as those of the spark, from growing long points.
 */
const drawTile = (content: string) => `<rect width="46" height="46" rx="10" fill="#f5f3ef"/>
<g stroke="${BLACK}" stroke-width="1.5" stroke-linejoin="round" stroke-linecap="round">${content}</g>`;

/** What passengers must not pack, or only in one of their bags: one thing or two on a light tile. */
export const dangerousGoods = Object.entries(pictures).map(
  ([name, content]): Recipe => ({
    file: `dangerous-goods/${name}.png`,
    width: 138,
    height: 138,
    viewBox: "0 0 46 46",
    content: drawTile(content),
  }),
);
