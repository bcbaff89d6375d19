/*
 * Turns the passengers of a trip into the booking service's records. Each gets one item that
 * mirrors the trip's journeys and flights, followed by a flat list of seats, extras and contact
 * services. The flat entries refer to their flight by segment id, so the indexes here must count
 * the trip's journeys and flights just as describeBooking does. Seats and extras are looked up by
 * the passenger's place in the trip, from 0, while paxId counts from 1.
 */
import type {
  BookingPax,
  PaxItemDetail,
  PaxSegmentDetail,
} from "../../../src/features/bookings/records/BookingPax";
import { type TextLanguage, textClusters } from "../../texts";
import {
  type ExtraCode,
  extras,
  type Flight,
  findReservedSeat,
  listExtras,
  type Passenger,
  type Trip,
} from "../../trips";
import { getRequiredData } from "./getRequiredData";
import { getSegmentId } from "./getSegmentId";

/** What has been given is complete on every flight. */
const describeRequiredData = (
  passenger: Passenger,
  flight: Flight,
): PaxSegmentDetail["apisDetail"] => {
  const { isDocs, isDoca } = getRequiredData(passenger, flight);
  const isComplete = Boolean(passenger.apisCompleted);
  // An item is listed only if it is asked for on this flight, so the list is empty where nothing
  // is, as for infants.
  return {
    isDocs,
    isDoca,
    isDoco: false,
    isDocn: false,
    apisItems: [
      ...(isDocs ? [{ code: "DOCS" as const, isComplete }] : []),
      ...(isDoca ? [{ code: "DOCA" as const, isComplete }] : []),
    ],
  };
};

/** Contact data travel as special services: without "@" in the address and "+" before the number. */
const describeContact = ({ travelData = {} }: Passenger): PaxItemDetail[] => {
  const { contactEmailAddress: email, contactPhoneNumber: phone } = travelData;
  // Contact data belong to no flight in particular; they are hung on the first flight of the first
  // journey.
  const service = {
    paxItemDetailType: "Ssr2PaxSegmentDetail" as const,
    segmentRef: { segmentId: getSegmentId(0, 0) },
  };
  // Data that are missing add no entry. The number keeps its digits alone: "+49 30/12" becomes
  // "493012".
  return [
    ...(email
      ? [{ ...service, ssrCode: "CTCE", textAttributes: email.toUpperCase().replace("@", "//") }]
      : []),
    ...(phone ? [{ ...service, ssrCode: "CTCM", textAttributes: phone.replace(/\D/g, "") }] : []),
  ];
};

/**
 * An infant may check in 10 kg and has no cabin baggage; other passengers have 23 kg and 8 kg, one
 * piece of each.
 */
const describeAllowance = ({ salutation }: Passenger) => ({
  freeBaggage: {
    concept: "WEIGHT",
    maxWeight: salutation === "INF" ? 10 : 23,
    maxPieces: 1,
    carrierInfoSupplied: true,
  },
  freeCarryOn: {
    concept: "WEIGHT",
    maxWeight: salutation === "INF" ? 0 : 8,
    maxPieces: salutation === "INF" ? 0 : 1,
    carrierInfoSupplied: true,
  },
});

const describeExtra = (
  code: ExtraCode,
  segmentRef: { segmentId: string },
  language: TextLanguage,
): PaxItemDetail => {
  // An extra is either the word "insurance" or a set of fields. Insurance is no special service,
  // so its code goes under priceComponents instead of ssrCode.
  const extra = extras[code];
  if (extra === "insurance") {
    return { paxItemDetailType: "InsurancePaxItemDetail", segmentRef, priceComponents: { code } };
  }
  // The text is left out if the language has none for this code. The extra's own fields are spread
  // last, so they win over those above.
  const ssrText = textClusters[language].SSR[code];
  return {
    paxItemDetailType: "Ssr2PaxSegmentDetail",
    segmentRef,
    ssrCode: code,
    ...(ssrText && { ssrText }),
    ...extra,
  };
};

const describeBookedItems = (trip: Trip, place: number, language: TextLanguage): PaxItemDetail[] =>
  trip.journeys.flatMap((flights, journeyIndex) =>
    flights.flatMap((flight, segmentIndex) => {
      const segmentRef = { segmentId: getSegmentId(journeyIndex, segmentIndex) };
      // On each flight the reserved seat, if there is one, comes before the extras.
      const seat = findReservedSeat(trip, place, flight);
      return [
        ...(seat ? [{ paxItemDetailType: "Asr2PaxSegmentDetail" as const, segmentRef, seat }] : []),
        ...listExtras(trip, place, flight).map((code) => describeExtra(code, segmentRef, language)),
      ];
    }),
  );

/** The passengers with what each has booked on each flight. */
export const describePassengers = (trip: Trip, language: TextLanguage): BookingPax[] =>
  trip.passengers.map((passenger, place) => ({
    firstName: passenger.firstName,
    middleName: passenger.middleName,
    lastName: passenger.lastName,
    salutation: passenger.salutation,
    gender: passenger.gender,
    dateOfBirth: passenger.dateOfBirth,
    paxId: `${trip.recordLocator}-${place + 1}`,
    state: "OK",
    apisCompleted: Boolean(passenger.apisCompleted),
    itemDetails: [
      {
        paxItemDetailType: "FlightJourneyPaxItemDetail",
        journeyDetails: trip.journeys.map((flights, journeyIndex) => ({
          segmentDetails: flights.map((flight, segmentIndex) => ({
            segmentRef: { segmentId: getSegmentId(journeyIndex, segmentIndex) },
            state: "OK",
            freeBaggageAllowance: describeAllowance(passenger),
            apisDetail: describeRequiredData(passenger, flight),
          })),
        })),
      },
      ...describeBookedItems(trip, place, language),
      ...describeContact(passenger),
    ],
  }));
