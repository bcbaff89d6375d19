/*
 * Describes the documents that are painted as test pictures. A passport takes a person from a
 * shared table, has its printed lines derived from that person and adds the flaws of its picture,
 * so the same person can appear under several conditions. Flaws left out stay undefined, and
 * paintDocument then applies its own defaults. The entry without person and lines still gets the
 * page's pattern and its grey portrait field.
 */
import { type Person, writeCardLines, writePassportLines } from "./writeMachineLines";

/** What spoils the picture of a document. Lengths are in millimetres on the document. */
export interface Flaws {
  /**
   * Degrees, clockwise when positive.
   */
  rotate?: number;
  /** How far the document leans away from the camera, to the right and to the back. */
  lean?: [number, number];
  /**
   * Radius in pixels of the picture, not in millimetres. Left out it is 0.4, so even the straight
   * passport is slightly soft; only an explicit 0 turns it off.
   */
  blur?: number;
  /**
   * A factor: 1 changes nothing, 0.75 darkens by a quarter.
   */
  brightness?: number;
  /**
   * Opacity of the grain over the whole picture, from 0 to 1.
   */
  noise?: number;
  /**
   * A factor on the document's usual width in the picture: a phone gives 1080 * 0.7 = 756 pixels,
   * and 0.6 makes about 454 of them.
   */
  size?: number;
  /**
   * The marks stay 2.54 apart whatever the font size, so larger print narrows the gaps without
   * lengthening the line.
   */
  fontSize?: number;
  /** By how much the print's strokes are wider than the font's. */
  boldness?: number;
}

export interface TestDocument extends Flaws {
  /**
   * Becomes the name of the JPEG, so two documents with the same name would overwrite each other.
   */
  name: string;
  /** Whose camera sees it: a phone's, unless it says otherwise. */
  camera?: "laptop";
  width: number;
  height: number;
  person?: Person;
  /**
   * From top to bottom. The last one stands 6 above the lower edge and each earlier one 6.35
   * higher: on a passport of 88 that is 82 and 75.65.
   */
  lines: string[];
}

/**
 * The check with "satisfies" keeps the keys known, so a misspelt name fails to compile. Some
 * entries cover edge cases: names with hyphens or spaces, numbers shorter than nine marks, a
 * birthday on 29 February, and O beside 0.
 */
export const people = {
  anna: {
    ...{ lastName: "MUELLER-LUEDENSCHEIDT", firstName: "ANNA MARIA", country: "D" },
    ...{ number: "C01X00T47", birth: "840317", sex: "F", expiry: "310928" },
  },
  joao: {
    ...{ lastName: "DA SILVA", firstName: "JOAO", country: "PRT" },
    ...{ number: "FD123456", birth: "880229", sex: "<", expiry: "330101" },
  },
  chidi: {
    ...{ lastName: "OKAFOR", firstName: "CHIDI", country: "NGA" },
    ...{ number: "A08123456", birth: "910102", sex: "M", expiry: "290630" },
  },
  johanna: {
    ...{ lastName: "SCHMIDT", firstName: "JOHANNA", country: "D" },
    ...{ number: "C7VN2K4L8", birth: "900514", sex: "F", expiry: "320806" },
  },
  emma: {
    ...{ lastName: "KHAN", firstName: "EMMA", country: "NGA" },
    ...{ number: "P8FVL3RNV", birth: "410712", sex: "<", expiry: "330426" },
  },
  pilar: {
    ...{ lastName: "WIMMER", firstName: "PILAR", country: "ESP" },
    ...{ number: "YU7UD0300", birth: "761211", sex: "F", expiry: "340207" },
  },
  jose: {
    ...{ lastName: "DE LA CRUZ", firstName: "JOSE", country: "MEX" },
    ...{ number: "OXBN88SOV", birth: "560612", sex: "M", expiry: "360608" },
  },
  theo: {
    ...{ lastName: "RHAMA", firstName: "THEO", country: "BEL" },
    ...{ number: "7TW5NJT", birth: "740509", sex: "M", expiry: "300117" },
  },
  tomas: {
    ...{ lastName: "OKONKWO", firstName: "TOMAS", country: "NLD" },
    ...{ number: "UX9607099", birth: "781123", sex: "M", expiry: "320414" },
  },
  ingrid: {
    ...{ lastName: "MORENO", firstName: "INGRID", country: "ESP" },
    ...{ number: "TZ4002998", birth: "921217", sex: "F", expiry: "330726" },
  },
  vera: {
    ...{ lastName: "BJORKQVIST", firstName: "VERA", country: "AUT" },
    ...{ number: "OOVGO0O0", birth: "770719", sex: "F", expiry: "311124" },
  },
} satisfies Record<string, Person>;

const passport = (name: string, person: Person, flaws: Flaws = {}): TestDocument => ({
  ...{ name, person, width: 125, height: 88, lines: writePassportLines(person) },
  ...flaws,
});

/** Invented people, all of them. */
export const documents: TestDocument[] = [
  passport("passport-straight", people.anna),
  passport("passport-tilted", people.chidi, {
    ...{ rotate: -3, blur: 0.8, noise: 0.35, size: 0.92, brightness: 0.75 },
  }),
  passport("passport-leaning", people.joao, {
    ...{ rotate: 2, lean: [12, -9], blur: 0.4, noise: 0.25, fontSize: 3.7 },
  }),
  passport("passport-soft", people.johanna, { blur: 0.7, boldness: 0.13, size: 0.9 }),
  passport("passport-out-of-focus", people.johanna, { blur: 1.5, boldness: 0.13, size: 0.9 }),
  passport("passport-blurred", people.theo, {
    ...{ lean: [0.45, 5.24], blur: 2.1, size: 1.02 },
    ...{ fontSize: 3.64, boldness: 0.15, brightness: 0.73 },
  }),
  passport("passport-cut-off", people.emma, {
    ...{ rotate: -0.95, blur: 0.21, size: 1.15, boldness: 0.02 },
  }),
  passport("passport-wide-zeros", people.pilar, {
    ...{ lean: [-12, 0], size: 0.95, fontSize: 3.4, boldness: 0.1 },
  }),
  passport("passport-side-farther", people.tomas, {
    ...{ rotate: -2.58, lean: [1.9, 10.07], blur: 0.54, noise: 0.14 },
    ...{ brightness: 0.9, size: 1.03, fontSize: 3.41, boldness: 0.03 },
  }),
  passport("passport-side-farther-dark", people.ingrid, {
    ...{ rotate: 1.58, lean: [-2.87, 7.51], blur: 0.53, noise: 0.28 },
    ...{ brightness: 0.72, size: 1.01, fontSize: 3.49, boldness: 0.03 },
  }),
  passport("passport-far-away", people.vera, {
    ...{ rotate: -2.67, lean: [0.25, 3.06], blur: 0.33 },
    ...{ brightness: 0.99, size: 0.6, fontSize: 3.41, boldness: 0.04 },
  }),
  passport("passport-large-print", people.jose, { fontSize: 3.8 }),
  { ...passport("passport-on-laptop", people.chidi), camera: "laptop" },
  {
    name: "identity-card",
    ...{ width: 85.6, height: 54, person: people.anna, lines: writeCardLines(people.anna) },
  },
  { name: "no-document", width: 125, height: 88, lines: [] },
];
