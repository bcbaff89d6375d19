/*
 * Describes as data which fields the address form has for each journey cause. Every cause leads to
 * an ordered list of inputs with key, translation key and keyboard hints. Inputs that several
 * causes need are defined once and adapted by spreading.
 */
import type { TextInputProps } from "@/ui/components/TextInput";
import { type FirstNightAddress, JourneyCause } from "../records/FirstNightAddress";

/** The fields of all kinds of address. */
export type AddressKey = Exclude<
  FirstNightAddress extends infer Address
    ? Address extends unknown
      ? keyof Address
      : never
    : never,
  "journeyCause"
>;

/**
 * The compiler demands a field list for each cause but not an option here, so a new cause has to
 * be added by hand.
 */
export const journeyCauseOptions = [
  { value: JourneyCause.cruise, label: "apis:journeyCause_cruise" },
  { value: JourneyCause.transit, label: "apis:journeyCause_transit" },
  { value: JourneyCause.roadtrip, label: "apis:journeyCause_roadtrip" },
  { value: JourneyCause.hotel, label: "apis:journeyCause_hotel" },
  { value: JourneyCause.resident, label: "apis:journeyCause_resident" },
];

interface AddressInput {
  key: AddressKey;
  label: string;
  /**
   * The form spreads this after its own autoComplete="off", so a value given here wins.
   */
  typing?: Pick<TextInputProps, "autoComplete" | "autoCapitalize" | "keyboardType">;
}

/**
 * The cruise replaces only the label and keeps the capitals for words.
 */
const city: AddressInput = { key: "city", label: "apis:city", typing: { autoCapitalize: "words" } };
/**
 * Needs no typing hints, since it is picked from a list.
 */
const state: AddressInput = { key: "state", label: "apis:state" };
/**
 * An adapted copy has to spread typing again, or it would lose the number pad.
 */
const postalCode: AddressInput = {
  key: "postalCode",
  label: "apis:postal_code",
  typing: { keyboardType: "number-pad" },
};

/** In the order of the form. The phone can fill in only the passenger's own home. */
export const firstDestinationAddressInputs: Record<JourneyCause, readonly AddressInput[]> = {
  cruise: [
    { key: "cruiseName", label: "apis:cruise_name" },
    { ...city, label: "apis:cruise_city" },
    state,
  ],
  transit: [
    {
      key: "flightNumber",
      label: "apis:flight_number",
      typing: { autoCapitalize: "characters" },
    },
  ],
  roadtrip: [{ key: "itinerary", label: "apis:itinerary" }, postalCode, state],
  hotel: [{ key: "accomodationName", label: "apis:accomodation_name" }, postalCode, city, state],
  resident: [
    { key: "street", label: "apis:street", typing: { autoComplete: "address-line1" } },
    { ...postalCode, typing: { ...postalCode.typing, autoComplete: "postal-code" } },
    city,
    state,
  ],
};
