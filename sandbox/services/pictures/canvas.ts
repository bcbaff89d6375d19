/** Every picture is drawn on this area; whoever shows it may crop the edges. */
export const WIDTH = 1200;
export const HEIGHT = 800;
export const HORIZON = 470;

export type Random = (from: number, to: number) => number;

/** The same numbers for the same name, so that a destination keeps its picture. */
export const createRandom = (name: string): Random => {
  let state = [...name].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 2147483647;
  return (from, to) => {
    state = (state * 48271) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
};

export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join("");

export const round = (value: number) => Math.round(value * 10) / 10;

export const place = (x: number, y: number, scale: number, content: string) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale * 10) / 10})">${content}</g>`;

export const frame = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">${content}</svg>`;
