/*
 * Composes the glyphs for documents, trains, health and services, mostly by adding a badge or a
 * scaled icon to a base. A base is either a drawing made here or the name of a source icon;
 * `readPaths` looks for names without a slash among the outlines.
 */
import { badge, circle, inCircle, line, over, place, stack } from "../drawing";

/**
 * Shared by the passport and the food menu; it spans x 5 to 19 and y 3 to 21.
 */
const booklet = line("M5 5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2z");
/**
 * The bar is the circle's diameter: it starts at 12 - 3.25 = 8.75 and is 6.5 long.
 */
const passport = stack(booklet, line(`${circle(12, 10, 3.25)}M8.75 10h6.5M9.5 17h5`));
/**
 * The body spans only x 7.25 to 16.75, which leaves room for the circle around it. The window line
 * at y 11 has the same 9.5 width.
 */
const trainFront = line(
  "M9.25 6.5h5.5a2 2 0 0 1 2 2v4.75a2 2 0 0 1-2 2h-5.5a2 2 0 0 1-2-2V8.5a2 2 0 0 1 2-2zM7.25 11h9.5M9.5 15.25L8.25 17.25M14.5 15.25l1.25 2",
);

export const travel = {
  "car-rental": badge("car", "key", 0.52),
  "c-bahn": inCircle(trainFront, 1),
  coronainfo: badge("virus", "info-small", 0.8),
  "corona-test-centers": badge("virus", "map-pin", 0.55),
  "covid-tick": badge("virus", "check"),
  "doc-img": stack("file", line("M8 17.5l2.5-3.5l2 2.5l1.25-1.5l2.25 2.5")),
  "doc-video": stack("file", place("filled/player-play", { scale: 0.36, x: 12.25, y: 14.25 })),
  "entry-regulations": passport,
  gears: stack(
    place("settings", { scale: 0.68, x: 8.5, y: 15 }),
    place("settings", { scale: 0.46, x: 18, y: 6.5 }),
  ),
  "hand-covid": badge("hand-stop", "virus", 0.5),
  "menu-c": inCircle("menu-2"),
  "menu-food": stack(booklet, place("tools-kitchen-2", { scale: 0.5 })),
  onlinecheckin: stack("device-laptop", place("check", { scale: 0.55, y: 11 })),
  "online-checkin-tick": badge("ticket", "check"),
  "premium-entertainment": badge("device-tv", "filled/star"),
  "rail-fly": stack(
    place("train", { scale: 0.8, x: 10.5, y: 15.5 }),
    place("filled/plane-tilt", { scale: 0.45, x: 18.5, y: 5.5 }),
  ),
  "rail-fly-v2": badge("train", "filled/plane-tilt", 0.5),
  recent_search: stack("search", line("M10 7v3l2 1.25")),
  "travel-insurance": stack("shield", place("filled/plane-tilt", { scale: 0.48, y: 11.75 })),
  visas: badge(passport, "check"),
  weather: over(
    place("sun", { scale: 0.85, x: 15, y: 9 }),
    place("cloud", { scale: 0.85, x: 10.5, y: 15 }),
  ),
};
