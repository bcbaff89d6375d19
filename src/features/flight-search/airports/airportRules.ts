import type { TFunction } from "i18next";
import { getFlagEmoji } from "@/common/flags";
import { matchSearch } from "@/common/matchSearch";
import { getTranslationKeyFromCmsKey } from "@/i18n/getTranslationKeyFromCmsKey";
import { i18n } from "@/i18n/i18n";
import type { Airport } from "@/services/backend/master-data/records";
import type { AnyIconName } from "@/ui/components/Icon";

/** One row of an airport list. */
export interface AirportDisplayItem {
  label: string;
  description: string;
  airport: Airport;
  leftIconName: AnyIconName;
  rightLabel: string;
}

const iconNames = { AIRPORT: "PlaneFilled", BUS_STATION: "bus", RAILWAY_STATION: "Train" } as const;

/** Where the texts lack a name, the service's own stands. */
const translate = (t: TFunction, cmsKey: string | undefined, name = "") =>
  cmsKey ? t(getTranslationKeyFromCmsKey(cmsKey), { defaultValue: name }) : name;

/** Gives airports the names of the current language. */
export const translateAirport =
  (t: TFunction) =>
  (airport: Airport): Airport => {
    const { country } = airport;
    return {
      ...airport,
      name: translate(t, airport.cmsKey, airport.name),
      city: translate(t, airport.cityCmsKey, airport.city),
      country: {
        ...country,
        id: country?.id ?? "",
        cmsKey: country?.cmsKey ?? "",
        name: translate(t, country?.cmsKey, country?.name),
      },
    };
  };

/** In the language of this moment. */
export const airportToDisplay = (airport: Airport): AirportDisplayItem => {
  const { name, city, country } = translateAirport(i18n.t)(airport);
  return {
    label: [city, country?.name].filter(Boolean).join(", "),
    description: [getFlagEmoji(country?.id ?? ""), name].filter(Boolean).join(" "),
    airport,
    leftIconName: iconNames[airport.locationType] ?? iconNames.AIRPORT,
    rightLabel: airport.id ?? "",
  };
};

/** Those that have the text anywhere in their code, city or country. */
export const filterAirports = (airports: Airport[], text: string): Airport[] => {
  const matches = matchSearch(text);
  return airports.filter(({ id, name, city, country }) =>
    matches(id, name, city, country?.id, country?.name),
  );
};

export const checkIfBritishAirports = (airportIds: string[], airports: Airport[] = []): boolean =>
  airports.some(({ id, country }) => country?.id === "GB" && airportIds.includes(id));

/** A position as the service takes it. It refuses whole numbers. */
export const toGeoLocation = ({ latitude, longitude }: { latitude: number; longitude: number }) =>
  `${latitude.toFixed(6)},${longitude.toFixed(6)}`;
