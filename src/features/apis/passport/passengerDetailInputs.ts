/*
 * Describes the passport form as data: which rows it has, in which order, and what each one needs.
 * The screen draws the rows, and the form hook derives from the same list which fields must be
 * filled in and which texts are tidied. A row added here therefore appears and is checked for
 * being empty without further code.
 */
import type { TextInputProps } from "@/ui/components/TextInput";
import type { ApisInformation } from "../records/ApisSubmitRequest";

/**
 * The fields that a passenger can edit in this form. The three left out are the entry's key, a
 * document type set when the entry is created, and the address with its own form.
 */
export type PassengerDetailKey = Exclude<
  keyof ApisInformation,
  "paxRef" | "travelDocumentType" | "firstNightAddress"
>;

export interface InputRow {
  /**
   * Chooses the control; "text" also means that the value is tidied on blur and before checking.
   */
  type: "text" | "country" | "date" | "gender";
  /**
   * A translation key. It serves as React key and identity tag too, so no two rows may share one.
   */
  label: string;
  key: PassengerDetailKey;
  /**
   * Leaves out the star and the check for a missing value.
   */
  optional?: boolean;
  /** How the keyboard helps with a text. */
  typing?: Pick<TextInputProps, "autoComplete" | "autoCapitalize">;
}

interface DividerRow {
  type: "divider";
  label: string;
  /**
   * Declared so that code can read key from either kind of row before telling them apart, as the
   * screen's filter does.
   */
  key?: undefined;
}

/** In the order of the form. */
export const passengerDetailInputs: readonly (InputRow | DividerRow)[] = [
  { type: "gender", label: "general:gender", key: "gender" },
  {
    type: "text",
    label: "general:first_name",
    key: "firstName",
    typing: { autoComplete: "given-name", autoCapitalize: "words" },
  },
  {
    type: "text",
    label: "general:last_name",
    key: "lastName",
    typing: { autoComplete: "family-name", autoCapitalize: "words" },
  },
  { type: "date", label: "general:date_of_birth", key: "dateOfBirth" },
  { type: "country", label: "general:nationality", key: "nationality" },
  { type: "country", label: "general:country_of_residence", key: "residenceCountry" },
  {
    type: "text",
    label: "general:title_redress_number",
    key: "redressNumber",
    optional: true,
    typing: { autoComplete: "off", autoCapitalize: "characters" },
  },
  { type: "divider", label: "general:passport" },
  { type: "country", label: "general:country_of_issue", key: "travelDocumentIssueCountry" },
  {
    type: "text",
    label: "general:document_number",
    key: "travelDocumentNumber",
    typing: { autoComplete: "off", autoCapitalize: "characters" },
  },
  { type: "date", label: "general:expiry_date", key: "travelDocumentExpirationDate" },
];

/**
 * True for countries, dates and the gender as well as for texts; dividers alone are left out.
 */
export const isTypeTextInput = (row: InputRow | DividerRow): row is InputRow =>
  row.type !== "divider";
