/*
 * Turns the entry as the forms keep it into the payload for the service. Names, document numbers
 * and typed address texts are converted, and the nested address of the first night becomes flat
 * destination fields beside the passport data. What the forms hold isn't changed; the result
 * consists of new objects.
 */
import { convertUmlautsAndTrim } from "@/common/texts";
import type { ApisInformation, ApisSubmitRequest } from "../records/ApisSubmitRequest";
import { type FirstNightAddress, JourneyCause } from "../records/FirstNightAddress";

interface Destination {
  destinationAddress1: string;
  destinationCity: string;
  destinationState: string;
  destinationPostalCode: string;
  destinationCountry: "USA" | "XXX";
}

/**
 * The destination is partial because a passenger without an address is sent without these fields.
 */
type ApisInformationPayload = Omit<ApisInformation, "firstNightAddress"> & Partial<Destination>;

export interface ApisSubmitPayload extends Omit<ApisSubmitRequest, "informations"> {
  informations: ApisInformationPayload[];
}

/** Stands for a postal code that nobody has. */
const NO_POSTAL_CODE = "99999";

/** The service knows places only: whatever isn't one is described by fixed values. */
const mapAddress = (address: FirstNightAddress): Destination => {
  // Each case returns and there is no default, so TypeScript reports a journey cause that is added
  // without a mapping.
  switch (address.journeyCause) {
    case JourneyCause.cruise:
      return {
        destinationAddress1: convertUmlautsAndTrim(address.cruiseName),
        destinationCity: convertUmlautsAndTrim(address.city),
        destinationState: address.state,
        destinationPostalCode: NO_POSTAL_CODE,
        destinationCountry: "USA",
      };
    // The flight number that the passenger gave isn't part of the payload; all five fields are
    // fixed.
    case JourneyCause.transit:
      return {
        destinationAddress1: "Transit to Non-US country",
        destinationCity: "",
        destinationState: "XX",
        destinationPostalCode: NO_POSTAL_CODE,
        destinationCountry: "XXX",
      };
    // State and postal code are the passenger's own, while the city and the country are fixed, as
    // a route has no single city.
    case JourneyCause.roadtrip:
      return {
        destinationAddress1: convertUmlautsAndTrim(address.itinerary),
        destinationCity: "XX",
        destinationState: address.state,
        destinationPostalCode: convertUmlautsAndTrim(address.postalCode),
        destinationCountry: "XXX",
      };
    // Both are real addresses and differ in the first line alone: a hotel gives its name, a
    // resident the street.
    case JourneyCause.hotel:
    case JourneyCause.resident:
      return {
        destinationAddress1: convertUmlautsAndTrim(
          address.journeyCause === JourneyCause.hotel ? address.accomodationName : address.street,
        ),
        destinationCity: convertUmlautsAndTrim(address.city),
        destinationState: address.state,
        destinationPostalCode: convertUmlautsAndTrim(address.postalCode),
        destinationCountry: "USA",
      };
  }
};

/**
 * The address is taken out first, so it doesn't reach the payload in its nested form. Without one,
 * the last spread gets undefined and adds nothing. The converted fields must follow the spread of
 * the information, or the unconverted ones would replace them.
 */
export const mapInformation = ({
  firstNightAddress,
  ...information
}: ApisInformation): ApisInformationPayload => ({
  ...information,
  firstName: convertUmlautsAndTrim(information.firstName),
  lastName: convertUmlautsAndTrim(information.lastName),
  travelDocumentNumber: convertUmlautsAndTrim(information.travelDocumentNumber),
  ...(firstNightAddress && mapAddress(firstNightAddress)),
});

/** Names and addresses as the machine-readable lines of a passport spell them. */
export const mapApisPayload = ({
  informations,
  ...request
}: ApisSubmitRequest): ApisSubmitPayload => ({
  ...request,
  informations: informations.map(mapInformation),
});
