/*
 * Draws scenes of travel and joins them with two imported lists into the one list that is turned
 * into components. Small builders such as head and traveller return strokes, which the scenes
 * spread in order from back to front. Ticket and badge are shared by two scenes that differ in
 * their mark. An entry's name becomes the component's name, its file name and the id of its clip,
 * so it has to be unique and a valid identifier.
 */
import { circle } from "../../icons/drawing";
import { documentIllustrations } from "./documentScenes";
import type { Illustration } from "./Illustration";
import { purchaseIllustrations } from "./purchaseScenes";
import {
  aeroplane,
  box,
  cloud,
  enlarge,
  globe,
  horizon,
  line,
  outlined,
  place,
  type Scene,
  sky,
  solid,
  striped,
  tick,
} from "./scene";

/**
 * Both sheets are tilted around their own middles and have to come first, because the striped
 * shape, whose top lies at 39.5, covers their lower ends.
 */
const entryRegulations: Scene = [
  ...sky,
  ...horizon,
  ...place(
    [
      ...outlined(box(-15, -25, 30, 50, 2)),
      ...[-16, -7, 2].flatMap((y) => [...tick(-8.5, y), ...line(`M-2 ${y}H9`)]),
    ],
    { x: 63, y: 34, rotate: -6 },
  ),
  ...place(
    [...outlined(box(-14, -20, 28, 40, 2.5)), ...globe(0, -7, 7.5), ...line("M-6 5H6M-3.5 9H3.5")],
    { x: 97, y: 33, rotate: 8 },
  ),
  ...striped("M54 53C52 46 66 39.5 80 39.5C94 39.5 108 46 106 53L98 61H62Z"),
  ...solid("M62 60H98V68H62Z"),
  ...outlined(circle(80, 55, 5)),
  ...solid(circle(80, 55, 1.8)),
  ...outlined("M61 67C68 64.8 92 64.8 99 67C98 72.5 90 75 80 75C70 75 62 72.5 61 67Z"),
];

/**
 * The hair's radius of 6.3 nearly equals the head's outer edge, 5.6 plus half the line of 1.5, so
 * it covers the outline of the upper half.
 */
const head = (x: number, y: number) => [
  ...outlined(circle(x, y, 5.6)),
  ...solid(
    `M${x - 6.3} ${y}A6.3 6.3 0 0 1 ${x + 6.3} ${y}C${x + 3} ${y - 0.6} ${x + 1} ${y - 2.4} ${x} ${y - 3.4}C${x - 1.6} ${y - 1.4} ${x - 3.4} ${y - 0.2} ${x - 6.3} ${y}Z`,
  ),
];

/**
 * Legs and coat stand on zero and are moved down to 74, but the head takes picture coordinates, so
 * a change of 74 has to be made to 26.5 too. The coat's hem at -21 covers the top of the legs at
 * -24. The coat function gets the unmoved path, and its stripes move along with it.
 */
const traveller = (x: number, coat: (path: string) => Scene): Scene => [
  ...place(
    [
      ...solid("M-6.5-24H6.5L5.6 0H1L0-16L-1 0H-5.6Z"),
      ...coat("M-8.2-21V-34A6.4 6.4 0 0 1-1.8-40.4H1.8A6.4 6.4 0 0 1 8.2-34V-21Z"),
      ...line("M-4-31V-21.5M4-31V-21.5"),
    ],
    { x, y: 74 },
  ),
  ...head(x, 26.5),
];

/**
 * The desk follows the first person to hide the body's lower edge at 44, and the case follows the
 * travellers to stand in front of them.
 */
const passengerSelection: Scene = [
  ...sky,
  ...horizon,
  ...outlined("M43 44V36A7.5 7.5 0 0 1 50.5 28.5H59.5A7.5 7.5 0 0 1 67 36V44Z"),
  ...solid("M51 28.5H59L55 35.5Z", "blue"),
  ...line("M51 28.5L55 35.5L59 28.5"),
  ...head(55, 20),
  ...striped("M33 44H77V74.5H33Z"),
  ...outlined(box(29.5, 40, 51, 5)),
  ...outlined(circle(55, 59.5, 8.5)),
  ...place(solid(aeroplane), { x: 55, y: 59.5, rotate: 45, scale: 0.46 }),
  ...traveller(95, (path) => outlined(path)),
  ...traveller(118, (path) => striped(path, { turn: 90 })),
  ...line("M103.5 55V48.5H109.5V55"),
  ...outlined(box(100.5, 54, 12, 19, 2)),
  ...line("M104.5 58.5V68.5M108.5 58.5V68.5"),
];

/**
 * The white rectangle wipes out cloud and circle between 24 and 35 to make room for the waves, so
 * it must come between them. Coordinates fit 160 by 80; the list enlarges them 2.5 times to 400 by
 * 200, which turns a line of 1.5 into 3.75.
 */
const paxSelection: Scene = [
  ...line("M6 30H24M14 40H36M4 50H20M16 60H32"),
  ...striped("M38 78V72C38 62 46 57 56 55.5H76C86 57 94 62 94 72V78Z", { turn: 90, step: 5 }),
  ...outlined("M59.5 46V56C59.5 62 72.5 62 72.5 56V46Z"),
  ...outlined("M51 30A15 15 0 0 1 81 30V36A15 15 0 0 1 51 36Z"),
  ...solid(
    "M49.8 34C46 16 58 10 68 12C80 12 85 22 82.2 34C80 32 79 28 78.6 25.5C70 27 62 25 58.5 21.5C56 25 52.4 28 49.8 34Z",
  ),
  ...solid(circle(60.5, 34, 1.3)),
  ...solid(circle(72, 34, 1.3)),
  ...line("M61.5 41.5C64 44.4 69 44.4 71.5 41.5"),
  ...outlined(circle(89, 44, 2)),
  ...outlined(circle(95, 37, 3)),
  ...outlined(
    "M106 36A10 10 0 0 1 105 16.5A12 12 0 0 1 124 7A13 13 0 0 1 144 14A11.5 11.5 0 0 1 143 36.5Z",
  ),
  ...striped(circle(125, 20.5, 7.5), { turn: 90, step: 3 }),
  ...solid("M109 24H139V35H109Z", "white"),
  ...line(
    "M110 26Q113 23 116 26T122 26T128 26T134 26T140 26M113 31Q116 28 119 31T125 31T131 31T137 31",
  ),
];

const documentInsurance: Scene = [
  ...outlined(
    "M13 8.5A2.5 2.5 0 0 1 15.5 6H42L53 17V66.5A2.5 2.5 0 0 1 50.5 69H15.5A2.5 2.5 0 0 1 13 66.5Z",
  ),
  ...outlined("M42 6V14.5A2.5 2.5 0 0 0 44.5 17H53Z"),
  ...line("M20 17H34M20 25H46M20 33H38M20 41H33M20 49H32M20 57H33"),
  ...striped(
    "M53 30C58 34 63.5 35.8 70 36V52C70 62.5 63 69.5 53 74C43 69.5 36 62.5 36 52V36C42.5 35.8 48 34 53 30Z",
  ),
  ...outlined(circle(53, 52, 10)),
  ...place(line("M-4.6 .4L-1.2 3.8L5-3.6", 2), { x: 53, y: 52 }),
];

/**
 * The notches run from 55 to 62, so the row of short strokes between them stands at the middle,
 * 58.5. Scaling by 1.32 widens the step of the stripes from 3.2 to about 4.2, while lines stay 1.5
 * wide.
 */
const ticket: Scene = [
  ...outlined(
    "M7.5 19H55A3.5 3.5 0 0 0 62 19H73.5A2.5 2.5 0 0 1 76 21.5V56.5A2.5 2.5 0 0 1 73.5 59H62A3.5 3.5 0 0 0 55 59H7.5A2.5 2.5 0 0 1 5 56.5V21.5A2.5 2.5 0 0 1 7.5 19Z",
  ),
  ...line([27, 31.4, 35.8, 40.2, 44.6, 49, 53.4].map((y) => `M58.5 ${y}v.1`).join("")),
  ...place(striped(aeroplane, { step: 3.2 }), { x: 30.5, y: 39, rotate: 70, scale: 1.32 }),
  ...line("M65 27H71M65 32H71M65 37H69"),
];

/**
 * The white disc reaches 13 and the ring 11.5 + 0.8 = 12.3, which leaves a white rim of 0.7
 * against the ticket.
 */
const badge: Scene = [
  ...solid(circle(65, 59, 13), "white"),
  ...line(circle(65, 59, 11.5), 1.6, "ring"),
];

/**
 * The white tick of width 6 cuts the ring before the green one of 3 is laid on it, so 1.5 stays
 * free on either side.
 */
const succeeded: Scene = [
  ...ticket,
  ...badge,
  ...line("M59 58.5L64 63.5L76.5 48.5", 6, "white"),
  ...line("M59 58.5L64 63.5L76.5 48.5", 3, "green"),
];

/**
 * The cross stays inside the ring, so it needs no white edge.
 */
const failed: Scene = [
  ...ticket,
  ...badge,
  ...line("M60.5 54.5L69.5 63.5M69.5 54.5L60.5 63.5", 3, "red"),
];

const flame = [
  ...outlined(
    "M.5-8C5.4-4 6.4-1 5.8 2A5.9 5.9 0 0 1-5.8 2C-6.2-1-4.4-2.6-3.4-5.4C-1.8-4.8-.6-5.8 .5-8Z",
  ),
  ...solid("M.3-1.4C2.4 .4 2.8 1.6 2.4 3.4A2.5 2.5 0 0 1-2.4 3.4C-2.7 1.6-.6 .8 .3-1.4Z", "blue"),
];

/**
 * The handle ends at 22, below the case's top edge at 21, and comes first so that the case hides
 * its ends.
 */
const dangerousGoods: Scene = [
  ...sky,
  ...horizon,
  ...line("M70 22V15.5A2.5 2.5 0 0 1 72.5 13H87.5A2.5 2.5 0 0 1 90 15.5V22", 2.4),
  ...striped(box(52, 21, 56, 50, 5), { step: 6 }),
  ...solid("M58 71H65V74.5H58ZM95 71H102V74.5H95Z"),
  ...outlined(box(42.5, 38, 6, 5, 1)),
  ...outlined("M38 49A7.5 6 0 0 1 53 49V73A1.5 1.5 0 0 1 51.5 74.5H39.5A1.5 1.5 0 0 1 38 73Z"),
  ...solid("M38 55H53V65H38Z"),
  ...line("M40.5 39.5H36"),
  ...place(flame, { x: 116, y: 40.5 }),
  ...outlined(box(112.5, 49, 7, 5, 1)),
  ...outlined("M106 62A10 8 0 0 1 126 62V73A1.5 1.5 0 0 1 124.5 74.5H107.5A1.5 1.5 0 0 1 106 73Z"),
  ...line("M106.5 65H125.5"),
  ...outlined(
    "M77.4 33.5A3 3 0 0 1 82.6 33.5L98 60.5A3 3 0 0 1 95.4 65H64.6A3 3 0 0 1 62 60.5Z",
    2,
  ),
  ...line("M80 42.5V52", 3.2),
  ...solid(circle(80, 58.2, 2)),
];

/** A glass over an empty sky, and the aeroplane that has just left it. */
const emptySearch: Scene = [
  ...line("M50 57L54.5 61.5", 3.4),
  ...place(striped(box(-4, 0, 8, 21, 3), { step: 3.2, turn: 90 }), {
    x: 53.5,
    y: 60.5,
    rotate: -45,
  }),
  ...outlined(circle(34, 41, 23.5)),
  ...outlined(circle(34, 41, 19)),
  ...cloud(26, 34, 0.85),
  ...cloud(22.5, 48, 0.6),
  ...line("M40 48H47M42 52.5H46"),
  ...[
    [53.8, 22.8],
    [58, 19.8],
  ].flatMap(([x, y]) => line(`M${x} ${y}l.1-.1`, 2)),
  ...place(striped(aeroplane, { step: 3.2 }), { x: 70, y: 11.5, rotate: 57, scale: 0.78 }),
];

const wide = { width: 160, height: 80 };
const square = { width: 81, height: 80 };

/** All drawings that are made from scenes. */
export const illustrations: Illustration[] = [
  { name: "EntryRegulationsIllustration", ...wide, scene: entryRegulations },
  { name: "PassengerSelectionIllustration", ...wide, scene: passengerSelection },
  {
    name: "PaxSelectionIllustration",
    ...wide,
    viewBox: "0 0 400 200",
    scene: enlarge(paxSelection, 2.5),
  },
  { name: "DangerousGoodsIllustration", ...wide, scene: dangerousGoods },
  {
    name: "DocumentInsurance",
    width: 80,
    height: 80,
    clip: "M0.5 0h80v80h-80z",
    scene: documentInsurance,
  },
  { name: "OnlineCheckInNeutral", ...square, scene: ticket },
  { name: "OnlineCheckInFailed", ...square, scene: failed },
  {
    name: "OnlineCheckInSuccess",
    ...square,
    testID: "onlineCheckInSuccessImage",
    scene: succeeded,
  },
  {
    name: "EmptyFlightSearch",
    ...square,
    clip: "M0.5 0h80v80h-80z",
    scene: emptySearch,
  },
  ...documentIllustrations,
  ...purchaseIllustrations,
];
