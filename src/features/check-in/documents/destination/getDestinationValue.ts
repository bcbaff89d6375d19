/*
 * Turns a passenger's address into a single line of text, choosing the parts by the address type
 * and joining them with commas.
 */
import type { TFunction } from "i18next";
import { addSymbolsBetween } from "@/common/texts";
import { getTranslationKeyFromCmsKey } from "@/i18n/getTranslationKeyFromCmsKey";
import type { RegulatoryAddress } from "@/services/backend/delivery/paxRecords";

/**
 * Empty parts are left out: "MS Aurora", "" and "Florida" become "MS Aurora, Florida".
 */
export const formatAddressParts = (...parts: string[]): string => addSymbolsBetween(parts, ", ");

/** Where a passenger stays, in one line. */
export const getDestinationValue = (
  t: TFunction,
  address: RegulatoryAddress | undefined,
): string => {
  // Addresses store the state's code, so "FL" is looked up as `americanStates:FL` and reads
  // "Florida".
  const getStateName = (stateCode: string) => t(`americanStates:${stateCode}`);
  switch (address?.objectType) {
    case "RegulatoryAddressTransit":
      return t(getTranslationKeyFromCmsKey("usDestinationsHub/transit"));
    case "RegulatoryAddressCruise":
      return formatAddressParts(address.cruiseName, address.city, getStateName(address.stateCode));
    case "RegulatoryAddressCar":
      return formatAddressParts(
        address.itineraryPlanned,
        getStateName(address.stateCode),
        address.zipCode,
      );
    case "RegulatoryAddressResidence":
      return formatAddressParts(
        address.addressLine,
        address.city,
        getStateName(address.stateCode),
        address.zipCode,
      );
    // Reached when there is no address; callers get an empty text rather than undefined.
    default:
      return "";
  }
};
