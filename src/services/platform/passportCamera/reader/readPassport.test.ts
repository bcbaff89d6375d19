import { readFileSync } from "node:fs";
import { join } from "node:path";
import { decode } from "jpeg-js";
import { getScanRectangle } from "../getScanRectangle";
import type { GreyPicture } from "./GreyPicture";
import { readPassport } from "./readPassport";

/** What lies in the scan window of a phone with a long screen. */
const openPicture = (name: string): GreyPicture => {
  const file = readFileSync(join(__dirname, "../testing", `${name}.jpg`));
  const options = { useTArray: true, colorTransform: false, formatAsRGBA: false } as const;
  const picture = decode(file, options);
  const view = { width: 412, height: 915 };
  const area = getScanRectangle(picture, view, { width: 0.9, height: 0.35 });
  const points = new Uint8Array(area.width * area.height);
  for (let at = 0; at < points.length; at++) {
    const x = area.originX + (at % area.width);
    const y = area.originY + Math.floor(at / area.width);
    points[at] = picture.data[3 * (y * picture.width + x)] as number;
  }
  return { width: area.width, height: area.height, points };
};

const read = (picture: GreyPicture, today?: Date) => {
  const work = readPassport(picture, today);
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
  ["identity-card", undefined],
  ["no-document", undefined],
])("reads %s", (name, passport) => {
  expect(read(openPicture(name))).toEqual(passport);
});

test("reads nothing from an empty picture or from half a passport", () => {
  const picture = openPicture("passport-straight");
  const half = picture.points.map((point, at) => (at % picture.width > 400 ? 200 : point));
  expect(read({ ...picture, points: half })).toBeUndefined();
  expect(read({ ...picture, points: new Uint8Array(picture.points.length) })).toBeUndefined();
});
