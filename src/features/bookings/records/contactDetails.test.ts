/*
 * Checks how contact data are read from a passenger's special services, and when a booking counts
 * as having any.
 */
import { createBooking, createPassenger } from "../testing/createBooking";
import { didEnterContactDetails, getContactDetail } from "./contactDetails";

const contact = (ssrCode: string, textAttributes: string) => ({
  paxItemDetailType: "Ssr2PaxSegmentDetail" as const,
  segmentRef: { segmentId: "I0J0S0" },
  ssrCode,
  textAttributes,
});

test("contact data are read out of the special services, the last of a kind", () => {
  const passenger = createPassenger({
    itemDetails: [
      contact("CTCE", "OLD//EXAMPLE.COM"),
      contact("CTCE", "ANN.SAMPLE//EXAMPLE.COM"),
      contact("CTCM", "4915100000000"),
    ],
  });
  // The first mail address is overwritten by the second, which also loses its capitals; names and
  // id come from the passenger itself.
  expect(getContactDetail(passenger)).toEqual({
    email: "ann.sample@example.com",
    phone: "+4915100000000",
    firstName: "Ann",
    lastName: "Sample",
    paxId: "1",
  });

  const { bookingDetails } = createBooking();
  expect(didEnterContactDetails(bookingDetails)).toBe(false);
  expect(didEnterContactDetails({ ...bookingDetails, paxes: [passenger] })).toBe(true);
  // An empty number must stay empty: a bare "+" would count as entered contact data.
  const withoutNumber = createPassenger({ itemDetails: [contact("CTCM", "")] });
  expect(didEnterContactDetails({ ...bookingDetails, paxes: [withoutNumber] })).toBe(false);
  expect(didEnterContactDetails(undefined)).toBe(false);
});
