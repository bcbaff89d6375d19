import svgpath from "svgpath";
import { readPaths } from "./source";

export const GRID = 24;
const LINE_WIDTH = 1.5;

/** A line has a width, an area has none; a clearing is taken away from what lies below it. */
export interface Layer {
  path: string;
  width: number;
  isClearing?: boolean;
}

export type Drawing = Layer[];

/** A drawing, or the name of a source shape ("filled/" in front for its solid form). */
export type Recipe = string | Drawing;

export const line = (path: string, width = LINE_WIDTH): Drawing => [{ path, width }];

export const area = (path: string): Drawing => [{ path, width: 0 }];

export const draw = (recipe: Recipe): Drawing => {
  if (typeof recipe !== "string") return recipe;
  const width = recipe.startsWith("filled/") ? 0 : LINE_WIDTH;
  return readPaths(recipe).map((path) => ({ path, width }));
};

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

export const stack = (...recipes: Recipe[]): Drawing => recipes.flatMap(draw);

export interface Placement {
  scale?: number;
  /** Where the middle of the grid comes to lie. */
  x?: number;
  y?: number;
  rotate?: number;
  /** Horizontal scale on top of `scale`; negative mirrors. */
  stretch?: number;
  /** Width of the lines. */
  width?: number;
}

/** Moves and scales the geometry; lines keep their width, so that composed icons have one weight. */
export const place = (
  recipe: Recipe,
  { scale = 1, x = GRID / 2, y = GRID / 2, rotate = 0, stretch = 1, width }: Placement,
): Drawing =>
  draw(recipe).map((layer) => ({
    ...layer,
    width: layer.width && (width ?? layer.width),
    path: svgpath(layer.path)
      .translate(-GRID / 2, -GRID / 2)
      .rotate(rotate)
      .scale(scale * stretch, scale)
      .translate(x, y)
      .toString(),
  }));

/** Everything inside the drawing's outline, with its lines. */
export const silhouette = (recipe: Recipe): Drawing =>
  draw(recipe).flatMap((layer) => [layer, { path: layer.path, width: 0 }]);

const clear = (drawing: Drawing): Drawing =>
  drawing.map((layer) => ({ ...layer, isClearing: true }));

/** Lays a drawing over another with a clear rim between them. */
export const over = (base: Recipe, top: Recipe, rim = 1.25): Drawing => {
  const rims = draw(top).map(({ path, width }) => ({ path, width: width + 2 * rim }));
  return stack(base, clear(silhouette(rims)), top);
};

/** Takes a drawing out of a solid one. */
export const knockOut = (base: Recipe, mark: Recipe): Drawing => stack(base, clear(draw(mark)));

/** A small mark in the lower right corner, in a round clearing. */
export const badge = (base: Recipe, mark: Recipe, scale = 0.48): Drawing =>
  stack(base, clear(area(circle(18, 18, 5.25))), place(mark, { scale, x: 18, y: 18 }));

export const inCircle = (mark: Recipe, scale = 0.55): Drawing =>
  stack(line(circle(12, 12, 9)), place(mark, { scale }));
