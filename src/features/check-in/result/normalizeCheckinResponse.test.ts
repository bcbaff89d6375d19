/*
 * Checks the result texts of a check-in against real English translations, so the expectations
 * hold fragments of the shown wording. Every case is written as a string of letters, which
 * createItems turns into flight items and normalize wraps in a delivery and passes to
 * normalizeCheckinResponse. The tables then look at one side each: title and number of hints, the
 * people named, whether a pass is to come, and the references to copy. The languages have to be
 * ready before a case runs, as normalize fetches its translate function from i18n.
 */
import { i18n, languageReady } from "@/i18n/i18n";
import type { MessageCode } from "@/services/backend/delivery/enumerations";
import type { FlightSegment } from "@/services/backend/delivery/flightRecords";
import type { DeliverableFlightItem } from "@/services/backend/delivery/itemRecords";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { normalizeCheckinResponse } from "./normalizeCheckinResponse";

// Waits for the languages first, then fixes English, since the expected titles and patterns are
// English.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

/**
 * The place in this list is what the letters and the chosen places refer to: 0 is Ann Sample, 1 is
 * Ben Sample.
 */
const pax = [createDeliveryPax(1), createDeliveryPax(2, { firstName: "Ben" })];

interface Case {
  /**
   * A letter for each flight item, the first passenger's, then the second's, and so on by turns: it is
   * accepted, accepted without a pass, on standby or not accepted.
   */
  states: string;
  /**
   * Left out, the service sends no codes, and only the states tell the result.
   */
  codes?: MessageCode[];
  /**
   * Flights that cannot be checked in here; all of them are put into one flight of the delivery.
   */
  segments?: object[];
  /** Places of those who were to be checked in. */
  chosen?: number[];
}

/**
 * Both "a" and "w" are accepted; what sets them apart is the eligibility that createItems adds.
 */
const states = {
  a: "ACCEPTED",
  w: "ACCEPTED",
  s: "ACCEPTED_STANDBY",
  n: "NOT_ACCEPTED",
} as const;

/**
 * Deals the letters out by turns: in "wwa" the first and third items belong to Ann and the second
 * to Ben, so Ann has one flight without a pass and one with it.
 */
const createItems = (letters: string) =>
  [...letters].map((letter, index) => {
    // Only "w" has its pass refused; even "n" is allowed one, so a missing pass and a refusal can
    // be tested apart.
    const eligibilities = [{ eligibilityType: "BOARDINGPASS", allowed: letter !== "w" }];
    return {
      paxId: pax[index % 2]?.id,
      acceptanceState: states[letter as keyof typeof states],
      deliverableSegments: [{ eligibilities }],
    } as DeliverableFlightItem;
  });

/**
 * By default both passengers were to be checked in. With chosen [0] the items of both stay in the
 * delivery, but only Ann's may count.
 */
const normalize = ({ states: letters, codes = [], segments = [], chosen = [0, 1] }: Case) => {
  const flights = [{ undeliverableSegments: segments as FlightSegment[] }] as never;
  const items = createItems(letters);
  const delivery = createDelivery({ pax, messageCodes: codes, items, flights });
  const chosenPax = new Set(chosen.flatMap((place) => pax[place]?.id ?? []));
  const translate = i18n.getFixedT("en-GB", "oci", "success");
  return normalizeCheckinResponse({ delivery, chosenPax }, translate);
};

const SUCCESS = "Check-in successful";
const INCOMPLETE = "Check-in incomplete";
const FAILED = "Check-in failed";

// The columns are states, codes, title, subtitle, number of hints and whether it is incomplete.
// "an" with BAU_REDIRECT gives two hints, one for Ben and a general one for the code, while "aa"
// with the same code gives none.
test.each<[string, MessageCode[], string, RegExp, number, boolean]>([
  ["aa", ["BAU_REDIRECT"], SUCCESS, /safe flight/, 0, false],
  ["aa", ["NOT_ACCEPTED_SOME_PAX", "NOT_ACCEPTED_ALL_PAX"], SUCCESS, /safe flight/, 0, false],
  ["ss", ["STATUS_CHANGE_CONFIRMED_TO_WAITLIST"], SUCCESS, /further actions/, 1, false],
  ["as", [], SUCCESS, /safe flight/, 0, false],
  ["an", [], INCOMPLETE, /partly/, 1, true],
  ["an", ["BAU_REDIRECT"], INCOMPLETE, /partly/, 2, true],
  ["anan", ["NOT_ACCEPTED_SOME_PAX"], INCOMPLETE, /partly/, 1, true],
  ["nn", ["NOT_ACCEPTED_ALL_PAX"], FAILED, /could not be completed/, 2, false],
  ["an", ["NOT_ACCEPTED_ALL_PAX"], FAILED, /could not be completed/, 2, false],
  ["n", [], FAILED, /could not be completed/, 1, false],
  ["", [], FAILED, /could not be completed/, 1, false],
])("items %s with %j: %s", (letters, codes, title, subtitle, hintCount, isIncomplete) => {
  const { hintMessages, ...result } = normalize({ states: letters, codes });
  expect(result).toMatchObject({ title, isIncomplete, hasFailed: title === FAILED });
  expect(result.subtitle).toMatch(subtitle);
  expect(hintMessages).toHaveLength(hintCount);
});

// Each expected fragment runs from before the name into the next sentence, so a second or repeated
// name would break the match. The list also fixes how many messages there are.
test.each<[string, Case, string[]]>([
  [
    "once, however many flights it was",
    { states: "anan", codes: ["NOT_ACCEPTED_SOME_PAX"] },
    ["successfully: Ben Sample. We"],
  ],
  [
    "also when the service tells only their states",
    { states: "an" },
    ["successfully: Ben Sample. We"],
  ],
  [
    "once, however many codes tell it",
    { states: "an", codes: ["ACCEPTANCE_CLOSED", "NOT_ACCEPTED_SOME_PAX"] },
    ["successfully: Ben Sample. We"],
  ],
  [
    "for the pass that they don't get",
    { states: "wa", codes: ["NOT_ELIGIBLE_BOARDING_PASS_SOME_PAX"] },
    ["passengers: Ann Sample. We"],
  ],
  [
    "only when there is somebody to name",
    { states: "aa", codes: ["NOT_ELIGIBLE_BOARDING_PASS_SOME_PAX"] },
    [],
  ],
  [
    "only when they were to be checked in",
    { states: "an", codes: ["NOT_ACCEPTED_SOME_PAX"], chosen: [0] },
    [],
  ],
])("people are named %s", (_, given, expected) => {
  const messages = normalize(given).hintMessages.map(({ message }) => message);
  expect(messages).toEqual(expected.map((text) => expect.stringContaining(text)));
});

// One accepted item with a pass is enough for a pass to come, as in "wwa"; the code that denies it
// to all outweighs the states in the last case.
test.each<[Case, string, boolean]>([
  [{ states: "an", chosen: [0] }, SUCCESS, true],
  [{ states: "an", chosen: [1] }, FAILED, false],
  [{ states: "an" }, INCOMPLETE, true],
  [{ states: "wn" }, INCOMPLETE, false],
  [{ states: "wa" }, SUCCESS, true],
  [{ states: "wwa" }, SUCCESS, true],
  [{ states: "aa", codes: ["NOT_ELIGIBLE_BOARDING_PASS_ALL_PAX"] }, SUCCESS, false],
])("%j is told as %s; a pass to come: %s", (given, title, hasBoardingPass) => {
  expect(normalize(given)).toMatchObject({ title, hasBoardingPass });
});

test.each([
  ["an", INCOMPLETE, 1],
  ["aa", SUCCESS, 0],
])("each flight of another airline has its reference to copy: %s", (letters, title, hintCount) => {
  // Both segments share this airline, so the two messages differ by their route and reference.
  const segment = { originId: "SKV", destinationId: "OSL", carrierId: "QP" };
  const { hintMessages, hintMessagesWithClipboardText, ...result } = normalize({
    states: letters,
    codes: ["NO_CHECKIN_FOR_FEEDER"],
    segments: [
      { ...segment, airlineRecordLocator: "ONE111" },
      { ...segment, originId: "OSL", destinationId: "BGO", airlineRecordLocator: "TWO222" },
    ],
  });
  // Here the further actions come from the references alone for "aa", which has no plain hint.
  expect(result).toMatchObject({ title, subtitle: expect.stringContaining("further actions") });
  expect(hintMessages).toHaveLength(hintCount);
  expect(hintMessagesWithClipboardText).toEqual([
    { message: expect.stringContaining("SKV - OSL"), clipboardText: "ONE111" },
    { message: expect.stringContaining("contact Pelora"), clipboardText: "TWO222" },
  ]);
});
