/*
 * Builds the flight glyphs from source icons and hand-drawn lines. Two helpers compute positions,
 * so that variants differ only in their number of stops: `route` draws a line between two rings,
 * `outbound` a line that leads to a plane. The other entries place their parts by fixed
 * coordinates.
 */
import { area, badge, circle, type Drawing, line, over, place, stack } from "../drawing";

/** Width of the glyphs that are drawn twice as wide as they are high. */
const WIDE = 48;

/**
 * The line starts at 4.75 because the ring at 3 has a radius of 1.75, and it ends as far from the
 * right edge.
 */
const route = (width: number, stops: number): Drawing => {
  const line_ = line(`M4.75 12H${width - 4.75}`);
  const ends = line(`${circle(3, 12, 1.75)}${circle(width - 3, 12, 1.75)}`);
  // Stops split the span between the ring centres evenly. At width 24 one stop lies at 3 + 18 / 2
  // = 12, and three lie at 7.5, 12 and 16.5. Without stops the divisor is still 1.
  const step = (width - 6) / (stops + 1);
  const dots = Array.from({ length: stops }, (_, index) =>
    area(circle(3 + step * (index + 1), 12, 1.5)),
  );
  return over(stack(line_, ends), dots.flat(), 0.75);
};

/**
 * 31.25 is the length of the line, so it must change in both places. One stop lies at 2.75 +
 * 15.625 = 18.375, and neither end gets a dot.
 */
const outbound = (stops: number) =>
  stack(
    line("M2.75 12h31.25"),
    ...Array.from({ length: stops }, (_, index) =>
      over([], area(circle(2.75 + (31.25 / (stops + 1)) * (index + 1), 12, 2.25))),
    ),
    place("filled/plane", { scale: 0.8, x: 38.75 }),
  );

export const journeys = {
  "connected-flight": stack(
    place("filled/plane-tilt", { scale: 0.5, x: 6.5, y: 17.5 }),
    place("filled/plane-tilt", { scale: 0.5, x: 17.5, y: 6.5 }),
    line("M13.5 17.5h1a3 3 0 0 0 3-3v-1"),
  ),
  flights: stack(
    place("filled/plane", { scale: 0.56, x: 14.5, y: 6.25 }),
    place("filled/plane", { scale: 0.56, x: 9.5, y: 17.75, rotate: 180 }),
  ),
  "flight-new": badge("plane-tilt", "plus"),
  "flight-time": badge("plane-tilt", "clock", 0.52),
  "fly-tick": badge("plane-tilt", "check"),
  journey: over(route(WIDE, 0), place("filled/plane", { scale: 0.8, x: WIDE / 2 }), 2),
  "journey-xl": stack(
    line(`${circle(3.5, 18, 2)}${circle(WIDE - 3.5, 18, 2)}`),
    over(
      line("M6 16.5C14 7.5 34 7.5 42 16.5"),
      place("filled/plane", { scale: 0.8, x: 24, y: 9.75 }),
      2,
    ),
  ),
  multi: stack(
    line(`${circle(4, 17.5, 2)}${circle(12, 6.5, 2)}${circle(20, 17.5, 2)}`),
    line("M5.25 15.8l5.5-7.6M13.25 8.2l5.5 7.6"),
  ),
  nonstop: route(24, 0),
  onestop: route(24, 1),
  oneway: stack(line(circle(4.5, 12, 2)), line("M6.5 12H21M17 8l4 4l-4 4")),
  "outbound-onestop": outbound(1),
  "outbound-threestop": outbound(3),
  "outbound-twostop": outbound(2),
  "plane-front": stack(
    line(circle(12, 12, 2.75)),
    line("M9.3 12.7L2 14.5M14.7 12.7l7.3 1.8M12 9.25V4M9 6.5h6"),
    line(`${circle(6.75, 16, 1.25)}${circle(17.25, 16, 1.25)}`),
  ),
  rebooking: badge("plane-tilt", "refresh", 0.5),
  threestop: route(24, 3),
  "tilt-down": place("plane", { rotate: 25 }),
  "tilt-up": place("plane", { rotate: -25 }),
  "track-destination": stack(line("M12 2v8"), area(circle(12, 14.5, 4.5))),
  "track-origin": stack(line("M12 14v8"), line(circle(12, 9.5, 4))),
  travel: badge("world", "filled/plane-tilt", 0.5),
  twostop: route(24, 2),
};
