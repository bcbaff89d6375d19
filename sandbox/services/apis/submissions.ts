/*
 * Describes, as Zod schemas, the bodies of two submissions for a booking: the passengers' travel
 * data and their contact details. Both spread the same booking key, and each entry points at its
 * passenger by an index from 0. The objects are strict at every level, so a key that isn't listed
 * makes the whole body fail.
 */
import { z } from "zod";
import { EMAIL_ADDRESS } from "../../../src/common/emailAddress";

/**
 * A plain shape rather than a schema, so that both submissions can spread it.
 */
const bookingKey = {
  bookingReference: z.strictObject({ reference: z.string().min(1) }),
  departureDate: z.iso.date(),
};
export type BookingKey = z.output<z.ZodObject<typeof bookingKey>>;

const paxRef = z.strictObject({ paxIndex: z.int().nonnegative() });
const country = z.string().regex(/^[A-Z]{2}$/);
/** Umlauts are spelled with two letters, and hyphens left out. */
const name = z.string().regex(/^[^-äöüß]+$/i);
const addressLine = z.string().regex(/^[A-Za-z0-9 -]+$/);

/**
 * Without the optional fields there remain the passenger, names, gender, and type and number of
 * the document. The number's key must be there, but its text may be empty, since the pattern takes
 * 0 to 15 characters.
 */
const information = z.strictObject({
  paxRef,
  firstName: name,
  lastName: name,
  gender: z.enum(["MALE", "FEMALE"]),
  dateOfBirth: z.iso.date().optional(),
  nationality: country.optional(),
  residenceCountry: country.optional(),
  redressNumber: z.string().optional(),
  travelDocumentType: z.enum(["PASSPORT", "IDENTITY_CARD"]),
  travelDocumentIssueCountry: country.optional(),
  travelDocumentNumber: z.string().regex(/^[A-Za-z0-9]{0,15}$/),
  travelDocumentExpirationDate: z.iso.date().optional(),
  destinationAddress1: addressLine.optional(),
  /** Empty in transit. */
  destinationCity: z.string().optional(),
  destinationState: country.optional(),
  destinationPostalCode: z
    .string()
    .regex(/^\d{5}$/)
    .optional(),
  destinationCountry: z.enum(["USA", "XXX"]).optional(),
});
export type Information = z.output<typeof information>;

export const submission = z.strictObject({ ...bookingKey, informations: z.array(information) });

export const contactSubmission = z.strictObject({
  ...bookingKey,
  detailsList: z.array(
    z.strictObject({
      paxRef,
      firstName: z.string().min(1),
      lastName: z.string().min(1),
      email: z.email({ pattern: EMAIL_ADDRESS }),
      phone: z.string().regex(/^\+[\d ()/-]+$/),
      specificationRefused: z.boolean(),
    }),
  ),
});
