import svgpath from "svgpath";
import { readSource } from "./source";

export const GRID = 24;
export const LINE_WIDTH = 1.5;

/** A `line` is stroked, an `area` filled; a `clear` takes its area and its stroke away from what lies below. */
export interface Layer {
  kind: "line" | "area" | "clear";
  path: string;
  width: number;
}

export type Drawing = Layer[];

/** A drawing, or the name of a source shape ("filled/" in front for its solid form). */
export type Recipe = string | Drawing;

export const draw = (recipe: Recipe): Drawing =>
  typeof recipe === "string" ? readSource(recipe) : recipe;

export const line = (path: string, width = LINE_WIDTH): Drawing => [{ kind: "line", path, width }];

export const area = (path: string): Drawing => [{ kind: "area", path, width: 0 }];

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

export const stack = (...recipes: Recipe[]): Drawing => recipes.flatMap(draw);

interface Placement {
  scale?: number;
  /** Where the middle of the grid comes to lie. */
  x?: number;
  y?: number;
  rotate?: number;
  stretch?: number;
  width?: number;
}

/** Moves and scales the geometry; lines keep their width, so that composed icons have one weight. */
export const place = (
  recipe: Recipe,
  { scale = 1, x = GRID / 2, y = GRID / 2, rotate = 0, stretch = 1, width }: Placement,
): Drawing =>
  draw(recipe).map((layer) => ({
    ...layer,
    width: layer.kind === "line" && width ? width : layer.width,
    path: svgpath(layer.path)
      .translate(-GRID / 2, -GRID / 2)
      .rotate(rotate)
      .scale(scale * stretch, scale)
      .translate(x, y)
      .toString(),
  }));

/** Everything inside the drawing's outline, with its lines. */
export const silhouette = (recipe: Recipe): Drawing =>
  draw(recipe).flatMap((layer) => [layer, { kind: "area", path: layer.path, width: 0 } as Layer]);

const cutOut = (recipe: Recipe, gap: number): Drawing =>
  draw(recipe).map((layer) => ({ ...layer, kind: "clear", width: layer.width + 2 * gap }));

/** Lays a drawing over another with a clear rim between them. */
export const over = (base: Recipe, top: Recipe, gap = 1.25): Drawing =>
  stack(base, cutOut(top, gap), top);

/** Takes a drawing out of a solid one. */
export const knockOut = (base: Recipe, mark: Recipe): Drawing => stack(base, cutOut(mark, 0));

/** A small mark in the lower right corner, in a round clearing. */
export const badge = (base: Recipe, mark: Recipe, scale = 0.48): Drawing =>
  stack(
    base,
    [{ kind: "clear", path: circle(18, 18, 5.25), width: 0 }],
    place(mark, { scale, x: 18, y: 18 }),
  );

export const inCircle = (mark: Recipe, scale = 0.55): Drawing =>
  stack(line(circle(12, 12, 9)), place(mark, { scale }));

const LETTER_WIDTH = 4;

/** Capitals and digits in one row, each 4 wide and 8 high before scaling. */
export const lettering = (
  text: string,
  { tracking = 2.25, ...placement }: Placement & { tracking?: number } = {},
): Drawing => {
  const advance = LETTER_WIDTH + tracking;
  const row = [...text].flatMap((character, index) => {
    const source = /\d/.test(character)
      ? `number-${character}-small`
      : `letter-${character.toLowerCase()}-small`;
    return place(source, { x: GRID / 2 + (index - (text.length - 1) / 2) * advance });
  });
  return place(row, placement);
};
