/*
 * Builds the ground of a scene as SVG paths from a Ridge and the scene's random source. Both
 * drawings treat y as growing downwards, so a height is subtracted from the base. Hills are one
 * closed outline across the picture, while mountains are separate triangles that may overlap.
 */
import { HEIGHT, type Random, round, WIDTH } from "./canvas";

/**
 * Leads an outline through both lower corners, so hills fill everything beneath them and hide what
 * was drawn earlier.
 */
const closeBelow = `L${WIDTH} ${HEIGHT}L0 ${HEIGHT}Z`;

interface Ridge {
  base: number;
  height: number;
  peaks: number;
  color: string;
}

/**
 * Yields one point more than there are peaks, so both edges are covered: 4 peaks give x at 0, ¼,
 * ½, ¾ and all of WIDTH. With 0 peaks the division would give NaN.
 */
const listHeights = (random: Random, { base, height, peaks }: Ridge) =>
  Array.from({ length: peaks + 1 }, (_, index) => ({
    x: (index * WIDTH) / peaks,
    y: base - random(0, 1) * height,
  }));

/** Soft hills from edge to edge. */
export const drawHills = (random: Random, ridge: Ridge) => {
  const points = listHeights(random, ridge);
  // Because of slice(1), points[index] is the point before the current one.
  const curves = points.slice(1).map(({ x, y }, index) => {
    const before = points[index] ?? { x, y };
    const middle = (before.x + x) / 2;
    // Both control points sit halfway across at the height of their own end, so the curve is level
    // at each point and neighbouring curves join without a kink.
    return `C${round(middle)} ${round(before.y)} ${round(middle)} ${round(y)} ${round(x)} ${round(y)}`;
  });
  return `<path d="M0 ${round(points[0]?.y ?? ridge.base)}${curves.join("")}${closeBelow}" fill="${ridge.color}"/>`;
};

/** Pointed mountains with snow on the higher ones. */
export const drawMountains = (random: Random, { base, height, peaks, color }: Ridge) =>
  Array.from({ length: peaks }, (_, index) => {
    const x = ((index + 0.5) * WIDTH) / peaks + random(-40, 40);
    const rise = height * random(0.55, 1);
    const half = rise * random(0.8, 1.1);
    const top = base - rise;
    const snow = rise * 0.3;
    // Half the mountain's width at the depth of the snow: a rise of 200 with a half of 180 gives
    // 60 of snow and an edge of 54. The zigzag below steps back by 2 edges in all and its ups and
    // downs cancel out, so it ends on the left slope.
    const edge = (half * snow) / rise;
    return `<path d="M${round(x - half)} ${base}L${round(x)} ${round(top)}L${round(x + half)} ${base}Z" fill="${color}"/>
<path d="M${round(x)} ${round(top)}l${round(edge)} ${round(snow)}l${round(-edge * 0.5)} -14l${round(-edge * 0.5)} 22l${round(-edge * 0.45)} -20l${round(-edge * 0.55)} 12z" fill="#fff" opacity=".92"/>
<path d="M${round(x)} ${round(top)}L${round(x + half)} ${base}L${round(x + half * 0.15)} ${base}Z" fill="#14304a" opacity=".14"/>`;
  }).join("");
