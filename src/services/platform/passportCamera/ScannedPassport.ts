/** A passport may leave out the day or the month of a birth. */
export interface ScannedDate {
  day?: number;
  month?: number;
  year?: number;
}

/** What the machine-readable lines of a passport say. Names are in capitals, countries have three letters. */
export interface ScannedPassport {
  /** Empty for people with a single name. */
  firstName: string;
  lastName: string;
  sex: "FEMALE" | "MALE" | "UNDISCLOSED";
  dateOfBirth: ScannedDate;
  dateOfExpiry: ScannedDate;
  documentNumber: string;
  issuingCountryIso: string;
  nationality: string;
}
