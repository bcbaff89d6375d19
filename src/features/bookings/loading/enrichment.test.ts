import { UTCDate } from "@date-fns/utc";
import { format } from "date-fns";
import { changeField } from "@/common/testing/changeField";
import { isCheckinAvailable } from "../flight-rules/isCheckinAvailable";
import type { BookingPax } from "../records/BookingPax";
import { getBookingPassengers } from "../records/getBookingPassengers";
import { type OciCheckInStatus, readOciCheckInStatus } from "../records/OciCheckInStatus";
import { createBooking, createPassenger } from "../testing/createBooking";
import { addOciData } from "./addOciData";
import { avoidCheckedBagsOverwrite, getCheckedBagsByPassenger } from "./checkedBags";
import { mergeSeats } from "./mergeSeats";
import { removeCancelledPax } from "./removeCancelledPax";

const journeys = [[10], [200]];
const couple = ["Ann-Marie", "Ben"].map((firstName) => createPassenger({ firstName }, journeys));
const record = createBooking({ journeys, details: { paxes: couple } });
const [outbound, inbound] = record.bookingDetails.items[0]?.flightJourneys ?? [];

const createStatus = (firstName: string, departure = outbound?.departure): OciCheckInStatus => ({
  passengers: [
    {
      firstName,
      lastName: "SAMPLE",
      legs: [
        {
          id: `FRAPMIQV1504${format(new UTCDate(departure ?? 0), "yyyyMMdd")}`,
          checkinAllowed: true,
          checkedIn: true,
          paxLegDetail: { seatCode: "12A", checkedBags: [{ bagTag: "1" }] },
        },
      ],
    },
  ],
});
const getTags = (passengers: BookingPax[]) =>
  getCheckedBagsByPassenger(passengers).map(({ checkedBagsBySegment }) =>
    checkedBagsBySegment.flatMap(({ checkedBags }) => checkedBags.map(({ bagTag }) => bagTag)),
  );

test("seats and bags come to the passenger with the same name in any letter case", () => {
  const passengers = addOciData(record, createStatus("ANN-MARIE"));
  const checkedIn = createBooking({ details: { paxes: passengers } });

  expect(getTags(passengers)).toEqual([["1"], []]);
  expect(mergeSeats([], checkedIn, 0, 0)).toEqual([
    { passengerName: "ANN-MARIE SAMPLE", seat: "12A" },
  ]);
  const reserved = { passengerName: "ben sample", seat: "9C" };
  expect(mergeSeats([reserved], checkedIn, 0, 0).map(({ seat }) => seat)).toEqual(["12A", "9C"]);
  expect(getTags(couple)).toEqual([[], []]);
});

test.each([
  ["another passenger", createStatus("CHRIS")],
  ["another day", createStatus("BEN", "2025-01-01T00:00:00Z")],
  ["nobody", { passengers: [] }],
  ["no answer", undefined],
])("a status about %s changes no passenger", (_, status) => {
  expect(addOciData(record, status)).toEqual(couple);
});

const { passengers } = createStatus("BEN");
const segments = [inbound, outbound].map((journey, index) => ({
  origin: "FRA",
  destination: "PMI",
  date: journey?.departure.slice(0, 10) ?? "",
  checkinApplicable: index === 1,
}));
const [ofInbound, ofOutbound] = segments;
const [ben] = passengers ?? [];

test.each<[string, object, (boolean | undefined)[]]>([
  ["names both journeys", { passengers, segments }, [true, false]],
  ["names one", { passengers, segments: [ofOutbound] }, [true, false]],
  ["names none", { passengers, segments: [] }, [false, false]],
  ["has no list of them", { passengers }, [undefined, undefined]],
  ["has no passengers", { segments }, []],
  ["holds an empty entry", { passengers, segments: [null, ofOutbound] }, [true, undefined]],
  [
    "has an entry without a day",
    { passengers, segments: [ofInbound, { ...ofOutbound, date: 7 }] },
    [undefined, false],
  ],
  [
    "has a leg without an id",
    { passengers: [{ ...ben, legs: [{ checkinAllowed: false }, ...(ben?.legs ?? [])] }], segments },
    [true, false],
  ],
  [
    "has only a leg that can't be read",
    { passengers: [{ ...ben, legs: [null] }], segments },
    [undefined, false],
  ],
])("check-in by a status that %s", (_case, status, expected) => {
  const marks = isCheckinAvailable(record, readOciCheckInStatus(status));
  expect(marks.map(({ canCheckin }) => canCheckin)).toEqual(expected);
});

test("check-in is open also for a leg that the booking names without its carrier", () => {
  const leg = "bookingDetails.items.0.flightJourneys.0.segments.0.legs.0";
  const withoutCarrier = changeField(record, `${leg}.carrier`);
  expect(isCheckinAvailable(withoutCarrier, { passengers, segments })[0]?.canCheckin).toBe(true);
});

test("new bags replace the old ones of everybody, no bags replace none", () => {
  const withAnnsBag = addOciData(record, createStatus("Ann-Marie"));
  const withBensBag = addOciData(record, createStatus("Ben"));
  expect(getTags(avoidCheckedBagsOverwrite(withAnnsBag, withBensBag))).toEqual([[], ["1"]]);
  expect(getTags(avoidCheckedBagsOverwrite(withAnnsBag, couple))).toEqual([["1"], []]);
  expect(getTags(avoidCheckedBagsOverwrite(undefined, couple))).toEqual([[], []]);
});

test("cancelled passengers go, and the others say which documents are required", () => {
  const segmentRef = { segmentId: "I0J0S0" };
  const apisDetail = {
    isDocs: true,
    isDoca: true,
    apisItems: [
      { code: "DOCS" as const, isComplete: true },
      { code: "DOCA" as const, isComplete: false },
    ],
  };
  const journeyDetails = [{ segmentDetails: [{ segmentRef }, { segmentRef, apisDetail }] }];
  const paxes = [
    createPassenger({ state: "CANCELED" }),
    createPassenger({
      salutation: "INF",
      isDoco: true,
      itemDetails: [{ paxItemDetailType: "FlightJourneyPaxItemDetail", journeyDetails }],
    }),
  ];
  const { bookingDetails } = removeCancelledPax(createBooking({ details: { paxes } }));

  expect(getBookingPassengers(bookingDetails)).toMatchObject([
    { isDocs: true, isDocsComplete: true, isDoca: true, isDocaComplete: false, isDoco: false },
  ]);
  expect(getBookingPassengers(bookingDetails, true)).toEqual([]);
  expect(getBookingPassengers(undefined)).toEqual([]);
});
