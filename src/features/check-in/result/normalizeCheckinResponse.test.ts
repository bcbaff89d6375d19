import { i18n, languageReady } from "@/i18n/i18n";
import type { MessageCode } from "@/services/backend/delivery/enumerations";
import type { FlightSegment } from "@/services/backend/delivery/flightRecords";
import type { DeliverableFlightItem } from "@/services/backend/delivery/itemRecords";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { createCheckinResult } from "./checkInResult";
import { normalizeCheckinResponse } from "./normalizeCheckinResponse";

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

const pax = [createDeliveryPax(1), createDeliveryPax(2, { firstName: "Ben" })];

/** Each letter is one flight item: the first passenger's, then the second's, and so on by turns. */
const createItems = (states: string) =>
  [...states].map(
    (state, index) =>
      ({
        paxId: pax[index % 2]?.id,
        acceptanceState: { a: "ACCEPTED", s: "ACCEPTED_STANDBY", n: "NOT_ACCEPTED" }[state],
      }) as DeliverableFlightItem,
  );

const normalize = (states: string, messageCodes: MessageCode[], segments: object[] = []) => {
  const flights = [{ undeliverableSegments: segments as FlightSegment[] }] as never;
  const delivery = createDelivery({ pax, messageCodes, items: createItems(states), flights });
  const translate = i18n.getFixedT("en-GB", "oci", "success");
  return normalizeCheckinResponse(createCheckinResult(delivery, []), translate);
};

const SUCCESS = "Check-in successful";
const INCOMPLETE = "Check-in incomplete";
const FAILED = "Check-in failed";

test.each<[string, MessageCode[], string, RegExp, number, boolean]>([
  ["aa", ["BAU_REDIRECT"], SUCCESS, /safe flight/, 0, false],
  ["as", [], SUCCESS, /safe flight/, 0, false],
  ["an", [], INCOMPLETE, /partly/, 0, false],
  ["an", ["BAU_REDIRECT"], INCOMPLETE, /successfully processed/, 1, true],
  ["anan", ["NOT_ACCEPTED_SOME_PAX"], INCOMPLETE, /successfully processed/, 1, true],
  ["nn", ["NOT_ACCEPTED_ALL_PAX"], FAILED, /could not be completed/, 2, false],
  ["an", ["NOT_ACCEPTED_ALL_PAX"], FAILED, /could not be completed/, 1, false],
  ["n", [], FAILED, /could not be completed/, 1, false],
  ["", [], FAILED, /could not be completed/, 1, false],
])("items %s with %j: %s", (states, codes, title, subtitle, hintCount, isIncomplete) => {
  const { hintMessages, ...result } = normalize(states, codes);
  expect(result).toMatchObject({ title, isIncomplete, hasFailed: title === FAILED });
  expect(result.subtitle).toMatch(subtitle);
  expect(hintMessages).toHaveLength(hintCount);
});

test("whoever was refused is named once, however many flights it was", () => {
  const { hintMessages } = normalize("anan", ["NOT_ACCEPTED_SOME_PAX"]);
  expect(hintMessages[0]?.message).toContain("successfully: Ben Sample. We");
});

test("each flight of another airline has its reference to copy", () => {
  const segment = { originId: "SKV", destinationId: "OSL", carrierId: "QP" };
  const { hintMessages, hintMessagesWithClipboardText } = normalize(
    "an",
    ["NO_CHECKIN_FOR_FEEDER"],
    [
      { ...segment, airlineRecordLocator: "ONE111" },
      { ...segment, originId: "OSL", destinationId: "BGO", airlineRecordLocator: "TWO222" },
    ],
  );
  expect(hintMessages).toEqual([]);
  expect(hintMessagesWithClipboardText).toEqual([
    { message: expect.stringContaining("SKV - OSL"), clipboardText: "ONE111" },
    { message: expect.stringContaining("contact QP"), clipboardText: "TWO222" },
  ]);
});
