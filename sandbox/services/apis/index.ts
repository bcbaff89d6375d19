/*
 * Offers two routes that write to the passengers of the sandbox's shared trips. Both read the body
 * by its schema, find the booking and check the entries before they write anything, so a refused
 * request changes nothing. /contact stores the given email and phone, while /submit only marks the
 * passengers as completed and doesn't keep their document data.
 */
import { Hono } from "hono";
import { readBody } from "../../readBody";
import type { SandboxState } from "../../SandboxState";
import { type Trip, toTripOffer } from "../../trips";
import { answerEnvelope, refuse } from "../answerEnvelope";
import { getRequiredData } from "../bookings/getRequiredData";
import { type BookingKey, contactSubmission, type Information, submission } from "./submissions";

/**
 * The locator alone isn't enough: the date must be the same text as in the trip's offer.
 */
const findBooking = (trips: Trip[], { bookingReference, departureDate }: BookingKey) =>
  trips.find(
    (trip) =>
      trip.recordLocator === bookingReference.reference &&
      toTripOffer(trip).departureDate === departureDate,
  );

/** One entry for each passenger, in any order. */
const isForEverybody = ({ passengers }: Trip, entries: { paxRef: { paxIndex: number } }[]) => {
  // Both checks are needed. For two passengers, the places 0, 0 have the right length but miss 1,
  // and 0, 1, 1 cover everybody but are one too many.
  const places = new Set(entries.map(({ paxRef }) => paxRef.paxIndex));
  return entries.length === passengers.length && passengers.every((_, place) => places.has(place));
};

const isComplete = ({ passengers, journeys }: Trip, information: Information) => {
  const passenger = passengers[information.paxRef.paxIndex];
  // Requirements depend on the flight, so a single flight that needs more than was given makes the
  // entry incomplete.
  return journeys.flat().every((flight) => {
    // Without a passenger at this place, both kinds of data are demanded. Behind isForEverybody
    // each place has one.
    const { isDocs, isDoca } = passenger
      ? getRequiredData(passenger, flight)
      : { isDocs: true, isDoca: true };
    const hasDocument =
      information.travelDocumentNumber &&
      information.travelDocumentIssueCountry &&
      information.nationality &&
      information.residenceCountry &&
      information.dateOfBirth &&
      information.travelDocumentExpirationDate;
    // Missing data count only where the flight asks for them: with isDocs false, an entry without
    // a document passes.
    return (!isDocs || hasDocument) && (!isDoca || information.destinationAddress1);
  });
};

/** Takes what countries and the airline want to know of everybody on a booking days before it begins. */
export const createApis = ({ trips }: SandboxState) =>
  new Hono()
    .post("/submit", async (c) => {
      const body = await readBody(c, submission);
      const trip = findBooking(trips, body);
      if (!trip) return refuse(c, 404, "RT_1001", "No booking matches these data.");
      const { informations } = body;
      if (
        !isForEverybody(trip, informations) ||
        !informations.every((information) => isComplete(trip, information))
      ) {
        return refuse(c, 400, "APIS_INCOMPLETE", "Data that a country asks for are missing.");
      }
      // Runs only once everybody's data are complete, so a booking is never marked in part.
      for (const passenger of trip.passengers) passenger.apisCompleted = true;
      return answerEnvelope(c, []);
    })
    .post("/contact", async (c) => {
      const body = await readBody(c, contactSubmission);
      const trip = findBooking(trips, body);
      if (!trip) return refuse(c, 404, "RT_1001", "No booking matches these data.");
      if (!isForEverybody(trip, body.detailsList)) {
        return refuse(c, 400, "CONTACT_INCOMPLETE", "Somebody's contact details are missing.");
      }
      for (const { paxRef, email, phone } of body.detailsList) {
        const passenger = trip.passengers[paxRef.paxIndex];
        // isForEverybody has already matched the places to passengers; this check narrows the
        // type.
        if (!passenger) continue;
        // Keeps the other travel data and replaces just the two contact fields.
        passenger.travelData = {
          ...passenger.travelData,
          contactEmailAddress: email,
          contactPhoneNumber: phone,
        };
      }
      return answerEnvelope(c, []);
    });
