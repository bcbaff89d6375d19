/*
 * Tests how getFlightSegmentDetails turns the passengers' booked items and the free allowances
 * into the extras of one segment. The helpers build items that refer to the first segment of the
 * example booking, and each test compares sums, counts and texts with the result. The items have
 * to carry that segment's id, as others are left out.
 */
import { languageReady } from "@/i18n/i18n";
import type { BookingPax, PaxItemDetail } from "../records/BookingPax";
import { createBooking, createPassenger } from "../testing/createBooking";
import { getFlightSegmentDetails } from "./getFlightSegmentDetails";

// Names such as "Vegan Meal" come from the translations, which must be loaded before the first
// test.
beforeAll(() => languageReady);

const { bookingDetails } = createBooking();
const segment = bookingDetails.items[0]?.flightJourneys?.[0]?.segments[0];
// Stops the run early if the example changes, and lets the compiler treat the segment as present
// below.
if (!segment) throw new Error("The example has no segment.");
const { segmentId } = segment;
const segmentRef = { segmentId };

const service = (clusterCode: string, ssrCode: string, rest = {}): PaxItemDetail => ({
  paxItemDetailType: "Ssr2PaxSegmentDetail",
  segmentRef,
  clusterCode,
  ssrCode,
  ...rest,
});

/**
 * Each argument holds the items of one passenger: the first is Ann, the second Ben. No free
 * allowance is passed, so the extras come from these items alone.
 */
const getExtras = (...details: PaxItemDetail[][]) => {
  const passengers: BookingPax[] = details.map((itemDetails, index) =>
    createPassenger({ firstName: ["Ann", "Ben"][index], itemDetails }),
  );
  return getFlightSegmentDetails(segment, [], passengers).extras;
};

/**
 * A weight of 0 makes the hand baggage 0 as well, so that neither allowance counts.
 */
const allowance = (maxWeight: number, carrierInfoSupplied = true): PaxItemDetail => ({
  paxItemDetailType: "FlightJourneyPaxItemDetail",
  journeyDetails: [
    {
      segmentDetails: [
        {
          segmentRef,
          freeBaggageAllowance: {
            freeBaggage: { maxWeight, maxPieces: 1, carrierInfoSupplied },
            freeCarryOn: { maxWeight: maxWeight && 8, maxPieces: 1, carrierInfoSupplied },
          },
        },
      ],
    },
  ],
});

test("sums free hold baggage, but tells hand baggage per person", () => {
  // Only the first two count: 2 × 23 = 46 kg. The third has no weight and the fourth no carrier
  // information. Hand baggage stays at 8 kg instead of growing to 16.
  const paxDetails = [allowance(23), allowance(23), allowance(0), allowance(23, false)];
  const extra = service("XBAG", "XBAG", { xbag: { maxWeight: 23, maxPieces: 1 } });
  // The same item twice means two bags of 23 kg, so 46 kg are booked on top of the free 46, which
  // makes 92.
  const passengers = [createPassenger({ itemDetails: [extra, extra] })];

  expect(getFlightSegmentDetails(segment, paxDetails, passengers).extras).toMatchObject({
    baggageFreeData: { quantity: 2, weightKG: 46, weightCarryOnKG: 8, carrierInfoSupplied: true },
    baggageExtraData: { quantity: 2, weightKG: 46 },
    baggageCombinedData: { quantity: 4, weightKG: 92, weightCarryOnKG: 8 },
  });
  expect(
    getFlightSegmentDetails(segment, [allowance(0)], []).extras.baggageFreeData.carrierInfoSupplied,
  ).toBe(false);
});

test("lists sports baggage one by one and counts it as baggage", () => {
  const skis = service("XBAG", "SKIS", {
    ssrText: "Skis",
    xbag: { maxWeight: 30, maxPieces: 1 },
  });
  // The cage adds its 5 kg to the two pairs of skis, 30 + 30 + 5 = 65, but gets no line of its
  // own.
  const petCage = service("BLOG", "SDPC", { xbag: { maxWeight: 5, maxPieces: 1 } });
  // The text merely repeats the code here, so the translated name takes its place, and only the 12
  // is kept of the attributes.
  const bin = service("BLOG", "OVHB", { ssrText: "OVHB", textAttributes: "OVERHEAD BIN 12" });
  const { baggageExtraData, otherData } = getExtras([skis, skis, petCage, bin]);

  expect(baggageExtraData).toEqual({ quantity: 3, weightKG: 65 });
  expect(otherData?.map(({ extraText }) => extraText)).toEqual([
    "Skis (30kg)",
    "Skis (30kg)",
    "Overhead Bin 12",
  ]);
});

test("counts equal meals, services and insurances", () => {
  const insurance: PaxItemDetail = {
    paxItemDetailType: "InsurancePaxItemDetail",
    segmentRef,
    priceComponents: { code: "BLAE" },
  };
  const both = [service("MEAL", "VGML"), service("PETS", "PETC", { ssrText: "Dog" }), insurance];
  const train = service("RAIL", "RAIL", { textAttributes: "Cologne" });
  // Ben's equal meal raises the quantity of Ann's entry, which keeps her name; his other meal
  // starts a new entry.
  const { mealData, otherData } = getExtras(both, [...both, service("MEAL", "CHML"), train]);

  expect(mealData).toEqual([
    { passengerName: "Ann Sample", meal: "VGML", mealText: "Vegan Meal", quantity: 2 },
    { passengerName: "Ben Sample", meal: "CHML", mealText: "Child Meal", quantity: 1 },
  ]);
  expect(otherData).toMatchObject([
    { extra: "PETC", extraText: "Dog", type: "OTHER", quantity: 2 },
    { extra: "BLAE", type: "INSURANCE", quantity: 2 },
    { extra: "RAIL", otherData: "Cologne", quantity: 1 },
  ]);
});

test("looks at this segment only and leaves the passengers as they are", () => {
  const seat = (id: typeof segmentId): PaxItemDetail => ({
    paxItemDetailType: "Asr2PaxSegmentDetail",
    segmentRef: { segmentId: id },
    seat: "12A",
  });
  const insurance: PaxItemDetail = { paxItemDetailType: "InsurancePaxItemDetail" };
  // The seat with the other id and the insurance without a segment must both be dropped.
  const passengers = [
    createPassenger({ itemDetails: [seat("I0J1S0"), seat(segmentId), insurance] }),
  ];
  // The copy has to be taken before the call, or a change made to the passengers would go
  // unnoticed.
  const before = structuredClone(passengers);

  const { extras } = getFlightSegmentDetails(segment, [], passengers);

  expect(extras.seatData).toEqual([{ seat: "12A", passengerName: "Ann Sample" }]);
  expect([extras.mealData, extras.otherData]).toEqual([undefined, undefined]);
  expect(passengers).toEqual(before);
});
