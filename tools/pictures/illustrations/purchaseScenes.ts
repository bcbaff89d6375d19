/*
 * Builds the scenes of people, payment and contact details and lists them with their sizes.
 * Figures and loose objects are drawn around their own zero point and then moved by place, so
 * their parts keep together and a turn goes around that point. Adult and child share one face:
 * their clothes are spread before it and hair or cap after it, since later shapes cover earlier
 * ones. The two small signs, sepa and bankTransfer, are plain lines without a white ground.
 */
import { circle } from "../../icons/drawing";
import type { Illustration } from "./Illustration";
import {
  aeroplane,
  box,
  cloud,
  horizon,
  line,
  outlined,
  place,
  type Scene,
  sky,
  solid,
  striped,
} from "./scene";

/**
 * The neck begins at 10, inside the head that ends at 17, and must come first so that the head
 * hides its upper end.
 */
const face: Scene = [
  ...outlined("M-6.5 10V21C-6.5 27 6.5 27 6.5 21V10Z"),
  ...outlined("M-15-4A15 15 0 0 1 15-4V2A15 15 0 0 1-15 2Z"),
  ...solid(circle(-5.5, 0, 1.3)),
  ...solid(circle(5.5, 0, 1.3)),
  ...line("M-4.5 7C-2.5 9.8 2.5 9.8 4.5 7"),
];

/**
 * Placed at y 33, the shoulders end at 33 + 41.5 = 74.5, right on the horizon.
 */
const adult: Scene = [
  ...sky,
  ...place(striped(aeroplane, { step: 4 }), { x: 121, y: 40, rotate: 60, scale: 0.8 }),
  ...line("M101 46L107 43.6M104 53L110 50.6"),
  ...place(
    [
      ...striped("M-30 41.5V38C-30 28 -22 23.5 -12 21.5H12C22 23.5 30 28 30 38V41.5Z"),
      ...outlined("M-12 21.5L0 38L12 21.5L6.5 19H-6.5Z"),
      ...face,
      ...solid(
        "M-16.2 2C-18.5-11 -13-21 -1-21.5C12-22 18.5-12 16.2 2C14.2-1 13.4-4 13-7.5C4-6.5 -3-8.5 -7-12.5C-9-7 -12.5-3.5 -16.2 2Z",
      ),
    ],
    { x: 72, y: 33 },
  ),
  ...horizon,
];

const child: Scene = [
  ...striped("M-23 43V38C-23 30 -17 25.5 -9 24H9C17 25.5 23 30 23 38V43Z", { turn: 90 }),
  ...face,
  ...outlined("M-15.5-5A15.5 15.5 0 0 1 15.5-5Z"),
  ...solid("M-15.5-7H20A4 3 0 0 1 24-3.2H-15.5Z"),
  ...solid(circle(0, -21, 2)),
];

/**
 * The ears precede the head so that it covers their inner halves.
 */
const infant: Scene = [
  ...striped("M-19 37V31C-19 22 -12 16 0 16C12 16 19 22 19 31V37Z", { step: 5 }),
  ...outlined(circle(-13.5, 2.5, 3)),
  ...outlined(circle(13.5, 2.5, 3)),
  ...outlined(circle(0, 1.5, 13.5)),
  ...solid(circle(-5, 0.5, 1.3)),
  ...solid(circle(5, 0.5, 1.3)),
  ...line("M0-12C-3.5-11 -3-6.5 .5-7C3-7.5 2-10 .5-9.4"),
  ...outlined(circle(0, 7.2, 3.4)),
  ...solid(circle(0, 7.2, 1.2)),
];

/**
 * Each figure has its own y to end on the horizon at 74.5: 31.5 + 43 for the child, 37.5 + 37 for
 * the infant.
 */
const childAndInfant: Scene = [
  ...sky,
  ...place(child, { x: 60, y: 31.5 }),
  ...place(infant, { x: 104, y: 37.5 }),
  ...horizon,
];

/**
 * The columns reach from 40 to 66 and the slab after them starts at 65, which hides their ends.
 * The card is drawn around zero, so it tilts by 10 degrees about its own middle before it moves.
 */
const paymentOption: Scene = [
  ...sky,
  ...horizon,
  ...outlined("M36 35L62 19L88 35V40H36Z"),
  ...solid(circle(62, 30.5, 2.6), "blue"),
  ...[42, 57, 72].flatMap((x) => striped(box(x, 40, 10, 26, 0.5), { step: 3.4 })),
  ...outlined(box(38, 65, 48, 4.5, 1)),
  ...outlined(box(34, 69.5, 56, 5, 1)),
  ...place(
    [
      ...outlined(box(-25, -16, 50, 32, 3.5)),
      ...solid("M-25-9H25V-2.5H-25Z"),
      ...striped(box(-20, 3, 11, 8, 1.5), { step: 3 }),
      ...line("M2 5H19M9 10H19"),
    ],
    { x: 103, y: 51, rotate: -10 },
  ),
];

const contactDetails: Scene = [
  ...cloud(4, 20, 0.9),
  ...cloud(132, 15, 0.85),
  ...horizon,
  ...outlined(box(37, 22, 62, 52.5, 3)),
  ...striped("M37 33V25A3 3 0 0 1 40 22H96A3 3 0 0 1 99 25V33Z"),
  ...outlined(circle(51, 47, 5)),
  ...solid("M42.5 63.5C42.5 57 46 54.5 51 54.5C56 54.5 59.5 57 59.5 63.5Z"),
  ...line("M66 43H91M66 50H86M66 57H80"),
  ...place(
    [
      ...outlined(box(-19, -13, 38, 26, 2)),
      ...line("M-18 12L-5 0M18 12L5 0"),
      ...striped("M-18.5-12.5H18.5L2 2.6A3 3 0 0 1-2 2.6Z", { step: 3.6 }),
    ],
    { x: 107, y: 59 },
  ),
];

const sepa: Scene = [
  ...line(
    "M5.3 1.6C4.4 .9 1.3 .6 1.3 2.2C1.3 4 5.2 3 5.2 4.9C5.2 6.5 2 6.2 1 5.4M11.4 1.2H7.8V5.9H11.4M7.8 3.5H11M13.9 6.6V1.2H15.6C18.2 1.2 18.2 4.3 15.6 4.3H13.9M18.6 6.6L20.9 1.2L23.2 6.6M19.5 5H22.3",
    1.3,
    "sepaBlue",
  ),
  ...line("M.8 8.2H23.2", 1.1, "sepaYellow"),
];

const bankTransfer: Scene = [
  ...line("M2 7.5L10.5 2L19 7.5Z", 1.8),
  ...line("M5 10.5V14M10.5 10.5V14M16 10.5V14"),
  ...line("M2 18.2H18.6M16 15.9L18.8 18.2L16 20.6", 1.6),
];

/**
 * A viewBox also makes the writer round to one decimal instead of two.
 */
const header = { width: 161, height: 80, viewBox: "0 0 161 80" };
const person = { width: 161, height: 81, viewBox: "0 0 161 81" };

/** The pictures of the purchase. */
export const purchaseIllustrations: Illustration[] = [
  { name: "SepaLogo", width: 24, height: 9, scene: sepa },
  { name: "BankTransferIcon", width: 21, height: 22, scene: bankTransfer },
  { name: "PaymentOptionIllustration", ...header, clip: "M0 0h161v80h-161z", scene: paymentOption },
  { name: "ContactDetailsIllustration", ...header, scene: contactDetails },
  { name: "Adult", ...person, scene: adult },
  { name: "ChildAndInfant", ...person, scene: childAndInfant },
];
