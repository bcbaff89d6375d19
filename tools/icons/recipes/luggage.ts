/*
 * Draws baggage glyphs by putting marks, lettering or smaller icons on a few shared bodies. A
 * change to a shared body moves the ground under each glyph stacked on it.
 */
import { badge, circle, line, over, place, stack } from "../drawing";
import { lettering } from "../lettering";

/**
 * The body reaches from y 6 to 20, without handle and feet, which is why the lettering on it is
 * set at its middle, 13.
 */
const suitcase = line(
  "M5 8a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2zM9 6V5a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v1M8.5 20v1M15.5 20v1",
);
/**
 * Spans x 3 to 21 and y 4 to 20, with only the lower right corner rounded.
 */
const overheadBin = line("M3 4h18v12a4 4 0 0 1-4 4H3z");
/**
 * Shared so that briefcase and shopping bag take the same spot in the bin.
 */
const binContent = { scale: 0.5, x: 11.5, y: 12.25 };

export const luggage = {
  "add-bags": badge("luggage", "plus"),
  "animal-transportation": stack(
    line(
      "M3 9a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zM9 7V6a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v1",
    ),
    place("filled/paw", { scale: 0.45, y: 13.5 }),
  ),
  "baggage-allowance": badge("luggage", "check"),
  "luggage-20kg": stack(suitcase, lettering("20", { y: 13 })),
  "luggage-v2": stack("briefcase-2", line("M8 7v13M16 7v13")),
  "overhead-10kg": stack(overheadBin, lettering("10", { x: 11.5 })),
  "overhead-bagg": stack(overheadBin, place("briefcase-2", binContent)),
  "overhead-bagg2": stack(
    overheadBin,
    place("luggage", { scale: 0.48, x: 8, y: 12 }),
    place("luggage", { scale: 0.48, x: 15.5, y: 12 }),
  ),
  "overhead-hand": stack(overheadBin, place("shopping-bag", binContent)),
  "priority-baggage": badge("luggage", "filled/star"),
  "priority-baggage-v2": badge("luggage", "arrow-up"),
  galley: over(
    line(
      "M5 5a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v13H5zM5 9h14M5 13.5h14M11 6.5h2M11 11.25h2M11 15.75h2",
    ),
    line(`${circle(8, 19.5, 1)}${circle(16, 19.5, 1)}`),
    0.5,
  ),
};
