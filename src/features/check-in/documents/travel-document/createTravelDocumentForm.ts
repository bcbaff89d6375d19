import { z } from "zod";
import { Gender } from "@/services/backend/delivery/enumerations";

/** Letters of all scripts with their marks; of the apostrophes only the typographic one. */
const NAMES = /^[\p{L}\p{M} \u2019]+$/u;
const DOCUMENT_NUMBER = /^[A-Za-z0-9]{5,20}$/;
const COUNTRY_CODE = /^[A-Z]{3}$/;

/** The rules of a passport that is typed, with messages in the language of the moment. */
export const createTravelDocumentForm = (
  translate: (key: string, isTextKey?: boolean) => string,
) => {
  const filled = () => {
    const message = translate("general:empty_input", true);
    return z.string(message).trim().min(1, message);
  };
  const names = filled().regex(
    NAMES,
    translate("travelDocumentDataManually/firstNames/error/invalidFormat"),
  );
  return z.object({
    givenNames: names,
    lastName: names,
    gender: z.enum(Gender),
    dateOfBirth: z.string(),
    nationality: filled().regex(COUNTRY_CODE),
    documentNumber: filled().regex(
      DOCUMENT_NUMBER,
      translate("travelDocumentDataManually/documentNumber/error/invalidFormat"),
    ),
    issuingCountryCode: filled().regex(COUNTRY_CODE),
    expiryDate: filled(),
  });
};

type Schema = ReturnType<typeof createTravelDocumentForm>;
export type TravelDocumentForm = z.infer<Schema>;
