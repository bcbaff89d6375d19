/*
 * Draws seats from the side, seats from above and beds. The side view carries the badges; the
 * other two come in pairs of background and foreground that share one shape, so that they match
 * when laid over each other.
 */
import {
  area,
  badge,
  circle,
  type Drawing,
  draw,
  knockOut,
  line,
  place,
  silhouette,
  stack,
} from "../drawing";

/** An aircraft seat from the side: back and cushion in one piece on a foot. */
export const seat = line(
  "M6.2 3h1.3a2 2 0 0 1 1.95 1.55L11.2 12h5.3a2 2 0 0 1 2 2v.5a2 2 0 0 1-2 2H9.6a2 2 0 0 1-1.95-1.55L4.25 5.5A2 2 0 0 1 6.2 3zM9 20.5h8M13 16.5v4",
);
const recliner = line(
  "M3.1 6.1l1-.7a1.9 1.9 0 0 1 2.6.4L11.4 12h5.1a2 2 0 0 1 2 2v.5a2 2 0 0 1-2 2H10a2.2 2.2 0 0 1-1.8-.9L2.7 8.7a1.9 1.9 0 0 1 .4-2.6zM9 20.5h8M13 16.5v4M10 4a9 9 0 0 1 6.5 4M16.8 4.6V8h-3.4",
);
/**
 * Drawn once, since both the outlines and their silhouettes derive from it.
 */
const fromAbove = draw("armchair");
/**
 * Background and foreground need the same stretch, or their edges drift apart.
 */
const wide = { stretch: 1.12 };
const bed = "M6 5a3 3 0 0 1 3-3h6a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3z";
/**
 * The second stroke, the blanket's edge, runs from x 6 to 18, the full width of the bed.
 */
const pillow: Drawing = line("M9.5 5.5h5v2.5h-5zM6 12h12");

/**
 * The solid bed is filled and also stroked, so it reaches as far out as the stroked outline of
 * `sleeper-fg`.
 */
export const seats = {
  "bookseat-v2": badge(seat, "plus"),
  "extra-legroom": stack(
    place(seat, { x: 10.5 }),
    line("M15.5 7h6M19.5 5l2 2l-2 2M17.5 5l-2 2l2 2"),
  ),
  "prem-eco-seat": badge(seat, "filled/star"),
  "reclining-seat": recliner,
  "seat-bg": silhouette(fromAbove),
  "seat-bg-wide": silhouette(place(fromAbove, wide)),
  "seat-fg": fromAbove,
  "seat-fg-wide": place(fromAbove, wide),
  "seat-nagger": badge(seat, "exclamation-mark"),
  "seat-reservation": badge(seat, "check"),
  "sleeper-bg": stack(area(bed), line(bed)),
  "sleeper-fg": stack(line(bed), pillow),
  "sleeper-unavailable": knockOut(stack(area(bed), line(bed)), line("M9.5 9.5l5 5M14.5 9.5l-5 5")),
  "hotel-fly": stack(
    line("M3 9v11M3 17h18M21 20v-4a3 3 0 0 0-3-3h-7v4"),
    line(circle(7, 13.5, 1.5)),
    place("filled/plane-tilt", { scale: 0.45, x: 16.5, y: 6.5 }),
  ),
  "lounge-pass": badge("sofa", "filled/star"),
  upgrade: badge(seat, "arrow-up"),
};
