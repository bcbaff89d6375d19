/*
 * Sends right and wrong bodies to the two passenger data routes and compares only the status. One
 * sandbox and one trip serve all cases, with an entry for each passenger as the starting point.
 */
import { createSandbox } from "../../createSandbox";
import { buildTrips, toTripOffer } from "../../trips";

const sandbox = createSandbox();
/**
 * Built apart from the sandbox, so its locator and departure date must equal those of the
 * sandbox's own trip.
 */
const trip = buildTrips().find(({ name }) => name === "passport-data");
if (!trip) throw new Error("The sandbox has no such trip.");
const booking = {
  bookingReference: { reference: trip.recordLocator },
  departureDate: toTripOffer(trip).departureDate,
};
const contact = {
  firstName: "Ada",
  lastName: "Holm",
  email: "ada@mail.example",
  phone: "+49 30 2312500",
  specificationRefused: false,
};
const detailsList = trip.passengers.map((_, paxIndex) => ({ ...contact, paxRef: { paxIndex } }));
/**
 * Nationality, issue country and other fields that isComplete wants for a required document are
 * left out.
 */
const informations = trip.passengers.map(({ gender }, paxIndex) => ({
  paxRef: { paxIndex },
  firstName: "Ada",
  lastName: "Holm",
  gender,
  travelDocumentType: "PASSPORT",
  travelDocumentNumber: "",
}));

// The order of checks shows in the statuses: a bare time fails while the body is read, and an
// unknown booking gives 404 although its data are incomplete too.
test.each<[string, string, object, number]>([
  ["contact", "a right request", { ...booking, detailsList }, 200],
  [
    "contact",
    "a booking of another day",
    { ...booking, departureDate: "2001-01-01", detailsList },
    404,
  ],
  ["contact", "somebody left out", { ...booking, detailsList: detailsList.slice(1) }, 400],
  ["contact", "a bare time", { ...booking, departureDate: "10:00", detailsList }, 400],
  ["submit", "missing passport data", { ...booking, informations }, 400],
  [
    "submit",
    "an unknown booking",
    { ...booking, bookingReference: { reference: "ABCDEF" }, informations },
    404,
  ],
])("%s answers %s", async (operation, _request, body, status) => {
  const answer = await sandbox.request(`/api/apis/v0/${operation}`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });
  expect(answer.status).toBe(status);
});
