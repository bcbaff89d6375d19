/*
 * Describes the three address forms as data: which fields each one has, how typed text is cleaned
 * and checked, and what the saved address is labelled with. The form component looks up an entry
 * by route name, and the form hook reads its fields to build values, errors and the object to
 * save. Field keys are the property names of the saved address, so they can be copied into it
 * without any mapping.
 */
import type { ComponentType } from "react";
import { sanitizeString } from "@/common/texts";
import { getTranslationKeyFromCmsKey } from "@/i18n/getTranslationKeyFromCmsKey";
import { i18n } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import type { RegulatoryAddress } from "@/services/backend/delivery/paxRecords";
import type { TextInputProps } from "@/ui/components/TextInput";
import CruiseSVG from "@/ui/illustrations/CruiseSVG";
import RegulatoryAddressCarIllustration from "@/ui/illustrations/RegulatoryAddressCarIllustration";
import RegulatoryAddressResidenceIllustration from "@/ui/illustrations/RegulatoryAddressResidenceIllustration";

type AddressKey =
  "addressLine" | "city" | "cruiseName" | "itineraryPlanned" | "stateCode" | "zipCode";

export type AddressValues = Partial<Record<AddressKey, string>>;

/**
 * `clean` runs before a text is stored and `check` runs on the stored text, so a check sees the
 * cleaned version.
 */
interface AddressField {
  key: AddressKey;
  /** The last part of the label's content key. */
  label: string;
  keyboardType?: TextInputProps["keyboardType"];
  /** Cleans what is typed. */
  clean?: (text: string) => string;
  /** Tells what is wrong with a text that was typed. */
  check?: (text: string) => string | undefined;
}

export interface AddressForm {
  /**
   * Being in transit is excluded because it has no fields to fill in.
   */
  objectType: Exclude<RegulatoryAddress["objectType"], "RegulatoryAddressTransit">;
  /**
   * Added to the saved address when set; the car form leaves it out.
   */
  countryCode?: "USA";
  Picture: ComponentType;
  /** The group of its content texts. */
  textGroup: string;
  /**
   * The order here is the order on the screen.
   */
  fields: readonly AddressField[];
}

const LONGEST_PORT = 30;

const state: AddressField = { key: "stateCode", label: "state" };
const zipCode: AddressField = {
  key: "zipCode",
  label: "zipCode",
  keyboardType: "number-pad",
  clean: sanitizeString,
  // Exactly five digits pass: "33139" gives undefined, while "3313" and an emptied field give the
  // message. The text is looked up when the check runs, not when the module loads.
  check: (text) =>
    /^\d{5}$/.test(text)
      ? undefined
      : i18n.t(
          getTranslationKeyFromCmsKey(
            "usDestinationsSelection/typeAddress/validation/zipCode/length",
          ),
        ),
};
const port: AddressField = {
  key: "city",
  label: "city",
  // The limit itself is allowed: 30 characters pass, 31 give the message.
  check: ({ length }) =>
    length > LONGEST_PORT ? i18n.t("oci:city_too_long", { max: LONGEST_PORT }) : undefined,
};

export type AddressRoute =
  | typeof StackScreen.OnlineCheckInRegulatoryAddressResidence
  | typeof StackScreen.OnlineCheckInRegulatoryAddressCar
  | typeof StackScreen.OnlineCheckInRegulatoryAddressCruise;

/**
 * The record type makes the compiler ask for an entry as soon as a route is added to
 * `AddressRoute`.
 */
export const addressForms: Record<AddressRoute, AddressForm> = {
  [StackScreen.OnlineCheckInRegulatoryAddressResidence]: {
    objectType: "RegulatoryAddressResidence",
    countryCode: "USA",
    Picture: RegulatoryAddressResidenceIllustration,
    textGroup: "usDestinationsSelection/typeAddress",
    fields: [
      { key: "addressLine", label: "streetNumber" },
      { key: "city", label: "city" },
      state,
      zipCode,
    ],
  },
  [StackScreen.OnlineCheckInRegulatoryAddressCar]: {
    objectType: "RegulatoryAddressCar",
    Picture: RegulatoryAddressCarIllustration,
    textGroup: "usDestinationsSelection/typeCar",
    fields: [{ key: "itineraryPlanned", label: "route" }, state, zipCode],
  },
  [StackScreen.OnlineCheckInRegulatoryAddressCruise]: {
    objectType: "RegulatoryAddressCruise",
    countryCode: "USA",
    Picture: CruiseSVG,
    textGroup: "usDestinationsSelection/typeCruise",
    fields: [{ key: "cruiseName", label: "ship" }, port, state],
  },
};
