/*
 * Draws papers, buildings and vehicles as lists of strokes and gathers them into one exported
 * list. Order within a scene matters: a later shape covers what lies before it, so things at the
 * back are spread first. Several scenes serve more than one entry. The speech bubble gets its mark
 * only in the list, and house, motorhome and ship go through header again, which places them 1.65
 * times larger while their lines keep their width.
 */
import { circle } from "../../icons/drawing";
import type { Illustration } from "./Illustration";
import {
  aeroplane,
  box,
  cloud,
  globe,
  line,
  outlined,
  place,
  type Scene,
  solid,
  striped,
  tick,
} from "./scene";

/** Without the white ground that stripes have elsewhere. */
const seeThrough = (path: string, step: number): Scene => striped(path, { step }).slice(1);

/**
 * The ring of radius 9 and width 1.5 ends at 9.75, inside the white disc of 10.5, so a white rim
 * of 0.75 parts it from the bubble. A mark has to follow this scene, or the disc would cover it.
 */
const speechBubble: Scene = [
  ...seeThrough(
    "M7 4H41A4 4 0 0 1 45 8V30A4 4 0 0 1 41 34H20L11.5 42V34H7A4 4 0 0 1 3 30V8A4 4 0 0 1 7 4Z",
    4,
  ),
  ...outlined(circle(24, 19, 10.5)),
  ...outlined("M21.5 12.5H26.5V16.5H30.5V21.5H26.5V25.5H21.5V21.5H17.5V16.5H21.5Z"),
  ...solid(circle(36.5, 36.5, 10.5), "white"),
  ...line(circle(36.5, 36.5, 9), 1.5, "ring"),
];

const phone: Scene = [
  ...outlined(box(26, 9, 39, 72, 6)),
  ...striped(box(30.5, 17, 30, 54, 2), { step: 5 }),
  ...line("M41 13H50M43.5 76H47.5"),
  ...outlined(circle(45.5, 44, 11)),
  ...place(line("M-4.8 .4L-1.3 3.9L5.2-3.8", 2.4), { x: 45.5, y: 44 }),
];

const scanFrame = line(
  "M3 21V9A6 6 0 0 1 9 3H21M70 3H82A6 6 0 0 1 88 9V21M88 69V81A6 6 0 0 1 82 87H70M21 87H9A6 6 0 0 1 3 81V69",
  3,
);

const clouds = [...cloud(9, 25), ...cloud(130, 18, 0.85), ...cloud(119, 46, 0.6)];

/**
 * The rear box comes first and stands 5 further right, so the front one leaves just a strip of it
 * in sight. Both end at 12 + 93 = 105, the height of the ground line.
 */
const passport: Scene = [
  ...clouds,
  ...line("M5 105H10M14 105H147M151 105H156"),
  ...outlined(box(55, 12, 57, 93, 5)),
  ...striped(box(50, 12, 57, 93, 5), { step: 6 }),
  ...outlined(box(58, 24, 41, 66, 3)),
  ...globe(78.5, 47, 14.5),
  ...line("M66 72H91M71 80H86", 2.2),
];

/**
 * Each row hangs on its y: 28 gives a box down to 37, a tick around 32.5 and lines at 30.5 and
 * 34.5. The striped clip comes last to cover the sheet's top edge.
 */
const checklist: Scene = [
  ...clouds,
  ...line("M5 74.5H10M14 74.5H147M151 74.5H156"),
  ...outlined(box(54, 10, 53, 64.5, 3)),
  ...[28, 42, 56].flatMap((y) => [
    ...outlined(box(61, y, 9, 9)),
    ...tick(65.5, y + 4.5, 0.95),
    ...line(`M75 ${y + 2.5}H99M75 ${y + 6.5}H91`),
  ]),
  ...striped("M67 17V12A3 3 0 0 1 70 9H74.5A6 6 0 0 1 86.5 9H91A3 3 0 0 1 94 12V17Z", { step: 4 }),
  ...solid(circle(80.5, 9, 1.6)),
];

/**
 * Walls and roof have to follow the chimney, since they hide its slanted foot.
 */
const house: Scene = [
  ...line("M3 43H45"),
  ...outlined("M32 16V7.5H37V20Z"),
  ...outlined("M9.5 43V20L24 8L38.5 20V43Z"),
  ...striped("M24 4L45 21.5L42 25L24 10L6 25L3 21.5Z", { step: 4 }),
  ...outlined(box(13.5, 26, 9, 8.5, 0.8)),
  ...line("M18 26V34.5M13.5 30.2H22.5", 1.2),
  ...outlined("M27 43V27A1 1 0 0 1 28 26H33.5A1 1 0 0 1 34.5 27V43Z"),
  ...solid(circle(32.2, 35, 0.9)),
];

const orbit = 18.2;
/**
 * The aeroplane's nose points up, so angle + 180 turns it along the clockwise way round the globe.
 * At -45 it sits at about 36.9, 11.1, to the upper right, and a turn of 135 aims it down to the
 * right.
 */
const aircraftOnItsWay = (angle: number): Scene => {
  const turn = (angle * Math.PI) / 180;
  return place(striped(aeroplane, { step: 5, width: 1.2 }), {
    x: 24 + orbit * Math.cos(turn),
    y: 24 + orbit * Math.sin(turn),
    rotate: angle + 180,
    scale: 0.56,
  });
};

const arc = (from: number, to: number) => {
  const at = (angle: number) => {
    const turn = (angle * Math.PI) / 180;
    return `${24 + orbit * Math.cos(turn)} ${24 + orbit * Math.sin(turn)}`;
  };
  // The flags 0 and 1 take the shorter way, clockwise, so the end must lie less than 180 degrees
  // beyond the start.
  return line(`M${at(from)}A${orbit} ${orbit} 0 0 1 ${at(to)}`);
};

/**
 * Each arc spans 126 degrees, which leaves two gaps of 54 whose middles, -45 and 135, hold the
 * aeroplanes.
 */
const worldTrip: Scene = [
  ...globe(24, 24, 11.5),
  ...arc(-18, 108),
  ...arc(162, 288),
  ...aircraftOnItsWay(-45),
  ...aircraftOnItsWay(135),
];

const ship: Scene = [
  ...outlined("M27 13L28 5H34L33 13Z"),
  ...solid("M27.6 8L28 5H34L33.6 8Z"),
  ...striped("M15 19.5V14A1.5 1.5 0 0 1 16.5 12.5H36L39 19.5Z", { step: 4 }),
  ...striped("M9.5 28V21A1.5 1.5 0 0 1 11 19.5H40.5L43 28Z", { step: 4 }),
  ...outlined("M3 28H46.5L41.5 41H9.5C6 38 4 33.5 3 28Z"),
  ...[13, 19.5, 26, 32.5].flatMap((x) => solid(circle(x, 33, 1.2))),
  ...line("M2 42.5Q5.7 39.5 9.4 42.5T16.8 42.5T24.2 42.5T31.6 42.5T39 42.5T46 42.5"),
];

/**
 * The wheels run from 38 to 44 and the later body reaches down to 40, so only their lower part
 * shows.
 */
const motorhome: Scene = [
  ...line("M2 44H46"),
  ...solid(box(10.5, 38, 6, 6, 1)),
  ...solid(box(31.5, 38, 6, 6, 1)),
  ...outlined(box(2.5, 18.5, 4, 7.5, 1)),
  ...outlined(box(41.5, 18.5, 4, 7.5, 1)),
  ...line("M6.5 20.5H9M39 20.5H41.5"),
  ...outlined("M9 15H39V38.5A1.5 1.5 0 0 1 37.5 40H10.5A1.5 1.5 0 0 1 9 38.5Z"),
  ...striped("M7.5 15V9A5 5 0 0 1 12.5 4H35.5A5 5 0 0 1 40.5 9V15Z", { step: 4 }),
  ...outlined("M13 18.5H35L36 27.5H12Z"),
  ...line("M20 27.5L23.5 23.5", 1.2),
  ...outlined(circle(14, 33, 2)),
  ...outlined(circle(34, 33, 2)),
  ...line("M19.5 32H28.5M19.5 35H28.5"),
];

const icon = { width: 48, height: 48 };
const wide = { width: 161 };

/** The destination's form repeats the picture of the card that leads to it. */
const header = (name: string, scene: Scene): Illustration => ({
  name,
  width: 81,
  height: 80,
  viewBox: "0 0 81 80",
  scene: place(scene, { x: 0.9, y: 0.4, scale: 1.65 }),
});

/** The pictures of travel documents and addresses. */
export const documentIllustrations: Illustration[] = [
  {
    name: "EmergencyContactIllustration",
    ...icon,
    scene: [...speechBubble, ...line("M32 36.8L35.2 40L41.2 33", 2.4, "green")],
  },
  {
    name: "NoEmergencyContact",
    ...icon,
    scene: [...speechBubble, ...line("M33 33L40 40M40 33L33 40", 2.4, "red")],
  },
  {
    name: "AddTravelDocumentEntryIllustration",
    width: 91,
    height: 90,
    clip: "M0.5 0h90v90h-90z",
    scene: phone,
    frame: scanFrame,
  },
  { name: "AddTravelDocumentManualIllustration", ...wide, height: 116, scene: passport },
  { name: "TsaPreCheckIllustration", ...wide, height: 80, scene: checklist },
  { name: "TravelReasonAddress", ...icon, scene: house },
  { name: "TravelReasonFinalDestination", ...icon, scene: worldTrip },
  { name: "TravelReasonCruise", ...icon, scene: ship },
  { name: "TravelReasonMotorhome", ...icon, scene: motorhome },
  header("RegulatoryAddressResidenceIllustration", house),
  header("RegulatoryAddressCarIllustration", motorhome),
  header("CruiseSVG", ship),
];
