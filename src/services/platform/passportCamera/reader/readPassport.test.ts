/*
 * Reads stored photos from end to end, from the JPEG file to the finished passport. openPicture
 * cuts out the scan window and shrinks it to the width that the reader gets in the app, and read
 * drives the generator to its end without pauses. Further tests change these pictures in memory,
 * by turning, covering or blackening them, to check the other ways a page can lie and the cases in
 * which nothing may be returned.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { decode } from "jpeg-js";
import { getScanRectangle, PICTURE_WIDTH } from "../getScanRectangle";
import type { GreyPicture } from "./GreyPicture";
import { readPassport } from "./readPassport";

/** What lies in the scan window of a phone with a long screen, at the size at which it is read. */
const openPicture = (name: string): GreyPicture => {
  const file = readFileSync(join(__dirname, "../testing", `${name}.jpg`));
  // Leaves three values per point and the colours unconverted, so that the first of the three is
  // the brightness. getPoint relies on both.
  const options = { useTArray: true, colorTransform: false, formatAsRGBA: false } as const;
  const picture = decode(file, options);
  const view = { width: 412, height: 915 };
  const area = getScanRectangle(picture, view, { width: 0.9, height: 0.35 });
  const scale = area.width / PICTURE_WIDTH;
  const height = Math.round(area.height / scale);
  const getPoint = (x: number, y: number) => picture.data[3 * (y * picture.width + x)] as number;
  const points = Uint8Array.from({ length: PICTURE_WIDTH * height }, (_, at) => {
    // Maps the middle of a small point to the middle of the area it covers in the photo. At a
    // scale of 2, the first point lands at 0.5, halfway between the photo's points 0 and 1;
    // without the two halves the picture would be shifted.
    const x = area.originX + ((at % PICTURE_WIDTH) + 0.5) * scale - 0.5;
    const y = area.originY + (Math.floor(at / PICTURE_WIDTH) + 0.5) * scale - 0.5;
    const [left, top] = [Math.floor(x), Math.floor(y)];
    // Blends two neighbours in a row by their nearness: at x = 10.25, point 10 counts 0.75 and
    // point 11 counts 0.25. The next step blends two such rows in the same way, and the byte array
    // drops the fraction.
    const mix = (row: number) =>
      getPoint(left, row) * (left + 1 - x) + getPoint(left + 1, row) * (x - left);
    return mix(top) * (top + 1 - y) + mix(top + 1) * (y - top);
  });
  return { width: PICTURE_WIDTH, height, points };
};

const read = (picture: GreyPicture, today?: Date) => {
  const work = readPassport(picture, today);
  // What is yielded before the end only marks a pause, so it is thrown away; the passport comes as
  // the return value together with done.
  for (;;) {
    const { done, value } = work.next();
    if (done) return value;
  }
};

test.each([
  [
    "passport-straight",
    {
      ...{ firstName: "ANNA MARIA", lastName: "MUELLER LUEDENSCHEIDT", sex: "FEMALE" },
      ...{ documentNumber: "C01X00T47", issuingCountryIso: "DEU", nationality: "DEU" },
      dateOfBirth: { year: 1984, month: 3, day: 17 },
      dateOfExpiry: { year: 2031, month: 9, day: 28 },
    },
  ],
  [
    "passport-tilted",
    {
      ...{ firstName: "CHIDI", lastName: "OKAFOR", sex: "MALE" },
      ...{ documentNumber: "A08123456", issuingCountryIso: "NGA", nationality: "NGA" },
      dateOfBirth: { year: 1991, month: 1, day: 2 },
      dateOfExpiry: { year: 2029, month: 6, day: 30 },
    },
  ],
  [
    "passport-leaning",
    {
      ...{ firstName: "JOAO", lastName: "DA SILVA", sex: "UNDISCLOSED" },
      ...{ documentNumber: "FD123456", issuingCountryIso: "PRT", nationality: "PRT" },
      dateOfBirth: { year: 1988, month: 2, day: 29 },
      dateOfExpiry: { year: 2033, month: 1, day: 1 },
    },
  ],
  [
    "passport-soft",
    {
      ...{ firstName: "JOHANNA", lastName: "SCHMIDT", sex: "FEMALE" },
      ...{ documentNumber: "C7VN2K4L8", issuingCountryIso: "DEU", nationality: "DEU" },
      dateOfBirth: { year: 1990, month: 5, day: 14 },
      dateOfExpiry: { year: 2032, month: 8, day: 6 },
    },
  ],
  [
    "passport-wide-zeros",
    {
      ...{ firstName: "PILAR", lastName: "WIMMER", sex: "FEMALE" },
      ...{ documentNumber: "YU7UD0300", issuingCountryIso: "ESP", nationality: "ESP" },
      dateOfBirth: { year: 1976, month: 12, day: 11 },
      dateOfExpiry: { year: 2034, month: 2, day: 7 },
    },
  ],
  [
    "passport-side-farther",
    {
      ...{ firstName: "TOMAS", lastName: "OKONKWO", sex: "MALE" },
      ...{ documentNumber: "UX9607099", issuingCountryIso: "NLD", nationality: "NLD" },
      dateOfBirth: { year: 1978, month: 11, day: 23 },
      dateOfExpiry: { year: 2032, month: 4, day: 14 },
    },
  ],
  [
    "passport-side-farther-dark",
    {
      ...{ firstName: "INGRID", lastName: "MORENO", sex: "FEMALE" },
      ...{ documentNumber: "TZ4002998", issuingCountryIso: "ESP", nationality: "ESP" },
      dateOfBirth: { year: 1992, month: 12, day: 17 },
      dateOfExpiry: { year: 2033, month: 7, day: 26 },
    },
  ],
  [
    "passport-large-print",
    {
      ...{ firstName: "JOSE", lastName: "DE LA CRUZ", sex: "MALE" },
      ...{ documentNumber: "OXBN88SOV", issuingCountryIso: "MEX", nationality: "MEX" },
      dateOfBirth: { year: 1956, month: 6, day: 12 },
      dateOfExpiry: { year: 2036, month: 6, day: 8 },
    },
  ],
  ["passport-out-of-focus", undefined],
  ["passport-blurred", undefined],
  ["passport-cut-off", undefined],
  ["passport-far-away", undefined],
  ["identity-card", undefined],
  ["no-document", undefined],
])("reads %s", (name, passport) => {
  // The reader also returns undefined when it found the upper line but couldn't settle the lower
  // one, so these rows demand no result at all rather than a partly read passport.
  expect(read(openPicture(name))).toEqual(passport);
});

const turnRight = ({ width, height, points }: GreyPicture): GreyPicture => ({
  ...{ width: height, height: width },
  points: points.map((_, at) => {
    // The place in the turned picture, whose rows are as long as the old columns. In a picture 3
    // wide and 2 high, the new first point comes from row 1, column 0, which is index 3: the lower
    // left corner moves to the upper left.
    const [x, y] = [at % height, Math.floor(at / height)];
    return points[(height - 1 - x) * width + y] as number;
  }),
});

test("reads a passport whichever way it lies in the picture", () => {
  let picture = openPicture("passport-tilted");
  // Each turn adds to the one before, which gives 90, 180 and 270 degrees. One and three turns
  // make the text run down the picture, so it is found only through the marks taken downwards; two
  // turns need the lines read from their other end. The number of turns is compared as well, so
  // that a failure shows it.
  for (const turns of [1, 2, 3]) {
    picture = turnRight(picture);
    expect([turns, read(picture)?.documentNumber]).toEqual([turns, "A08123456"]);
  }
});

test("reads nothing from an empty picture or from half a passport", () => {
  const picture = openPicture("passport-straight");
  // Paints the right half in one even grey. That leaves the lines well short of the 42 marks that
  // a line needs before it is compared with glyphs at all.
  const half = picture.points.map((point, at) =>
    at % picture.width > picture.width / 2 ? 200 : point,
  );
  expect(read({ ...picture, points: half })).toBeUndefined();
  expect(read({ ...picture, points: new Uint8Array(picture.points.length) })).toBeUndefined();
});
