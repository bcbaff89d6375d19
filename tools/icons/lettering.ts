import { type Drawing, GRID, type Placement, place } from "./drawing";

const LETTER_WIDTH = 4;
const TRACKING = 2;

/** Capitals and digits in one row, each 4 wide and 8 high before scaling. */
export const lettering = (text: string, placement: Placement = {}): Drawing => {
  const row = [...text].flatMap((character, index) => {
    const kind = /\d/.test(character) ? "number" : "letter";
    const offset = (index - (text.length - 1) / 2) * (LETTER_WIDTH + TRACKING);
    return place(`${kind}-${character.toLowerCase()}-small`, { x: GRID / 2 + offset });
  });
  return place(row, placement);
};
