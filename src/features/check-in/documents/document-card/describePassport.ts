import { getTranslationKeyFromCmsKey } from "@/i18n/getTranslationKeyFromCmsKey";
import { i18n } from "@/i18n/i18n";
import { DocumentType } from "@/services/backend/delivery/enumerations";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { Country } from "@/services/backend/master-data/records";
import type { ScannedPassport } from "@/services/platform/passportCamera";
import { getGenderTextKey } from "../../flow/useGender";
import { getCountryNameByISOCode } from "../../passengers/countries";
import { findDocumentByType } from "../documentRules";
import { formatScannedDate } from "../travel-document/scannedPassport";
import type { PaxDocumentData } from "./PaxDocumentCard";

type Countries = readonly Country[] | undefined;

/** The entry's content key and its value. */
type Row = [labelKey: string, value: string | undefined];

const describe = (rows: Record<"names" | "person" | "origin" | "document", [Row, Row]>) => {
  const createEntry = ([labelKey, value = ""]: Row) => ({
    label: i18n.t(getTranslationKeyFromCmsKey(labelKey)),
    value,
  });
  const [firstName, lastName] = rows.names;
  return {
    headerData: [
      { ...createEntry(firstName), bold: true },
      { ...createEntry(lastName), bold: true },
    ],
    contentData: [rows.person, rows.origin, rows.document].map((row) => row.map(createEntry)),
  } satisfies PaxDocumentData;
};

const getGenderText = (gender: DeliveryPax["gender"]) =>
  gender ? i18n.t(getGenderTextKey(gender)) : "";

export const getTravelDocumentData = (
  passenger: DeliveryPax,
  countries: Countries,
): PaxDocumentData => {
  const passport = findDocumentByType(passenger, DocumentType.PASSPORT);
  const group = "passportStep/passengerDetails";
  return describe({
    names: [
      [`${group}/firstName`, passport?.firstName],
      [`${group}/lastName`, passport?.lastName],
    ],
    person: [
      [`${group}/gender`, getGenderText(passenger.gender)],
      [`${group}/dateOfBirth`, passenger.dateOfBirth],
    ],
    origin: [
      [`${group}/nationality`, getCountryNameByISOCode(passenger.nationality, countries)],
      [`${group}/documentNumber`, passport?.documentNumber],
    ],
    document: [
      [
        `${group}/countryOfIssuance`,
        getCountryNameByISOCode(passport?.issuingCountryCode, countries),
      ],
      [`${group}/expirationDate`, passport?.expiryDate],
    ],
  });
};

/** The nationality that the passenger has given counts, not the passport's. */
export const getContentForScannedTravelDocument = (
  passport: ScannedPassport,
  passenger: DeliveryPax | undefined,
  countries: Countries,
): PaxDocumentData =>
  describe({
    names: [
      ["label/firstName", passport.firstName],
      ["label/lastName", passport.lastName],
    ],
    person: [
      ["label/gender", getGenderText(passport.sex)],
      ["label/birthdate", formatScannedDate(passport.dateOfBirth)],
    ],
    origin: [
      [
        "label/nationality",
        getCountryNameByISOCode(passenger?.nationality || passport.nationality, countries),
      ],
      ["label/documentNumber", passport.documentNumber],
    ],
    document: [
      ["label/countryOfIssue", getCountryNameByISOCode(passport.issuingCountryIso, countries)],
      ["label/expirationDate", formatScannedDate(passport.dateOfExpiry)],
    ],
  });
