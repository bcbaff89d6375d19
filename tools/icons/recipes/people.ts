/*
 * Composes figures from source icons at different scales: equal ones for the children, 0.95 beside
 * 0.65 for the family. `female` and `male` are plain icon names, while the pregnant figure is
 * drawn by hand.
 */
import { badge, circle, line, place, stack } from "../drawing";

export const people = {
  "attendant-call": badge("user", "filled/bell"),
  children: stack(
    place("man", { scale: 0.8, x: 6.5, y: 13.5 }),
    place("woman", { scale: 0.8, x: 17.5, y: 13.5 }),
  ),
  family: stack(
    place("man", { scale: 0.95, x: 7.5 }),
    place("woman", { scale: 0.65, x: 18, y: 15.2 }),
  ),
  female: "woman",
  male: "man",
  pregnant: stack(
    line(circle(10.5, 4.5, 1.75)),
    line(
      "M9.5 9a1.5 1.5 0 0 0-1.5 1.5V15h1.5v6.5h3V17a3.6 3.6 0 0 0 1.2-5.9L12.3 9.6A2 2 0 0 0 10.9 9z",
    ),
  ),
  "soc-dist": stack(
    place("user", { scale: 0.62, x: 5.5, y: 9 }),
    place("user", { scale: 0.62, x: 18.5, y: 9 }),
    line("M4 20h16M6 18l-2 2l2 2M18 18l2 2l-2 2"),
  ),
};
