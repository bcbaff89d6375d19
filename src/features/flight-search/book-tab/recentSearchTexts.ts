/*
 * Builds the short texts that describe a search: its airports as city names and its days as
 * formatted dates. Both kinds of text pass through one joining helper that drops empty parts, so a
 * missing side leaves no dangling dash.
 */
import { isSameYear } from "date-fns";
import type { TFunction } from "i18next";
import {
  RECENT_SEARCHES_DATE_FORMAT,
  RECENT_SEARCHES_DATE_FORMAT_SAME_YEAR_LEFT,
  RECENT_SEARCHES_DATE_FORMAT_SAME_YEAR_RIGHT,
} from "@/common/dateFormats";
import { formatPossibleDate, getDateObjectOrNull } from "@/common/dates";
import { getAirportCity } from "@/i18n/airportNames";

/**
 * Taken from the parser's own signature, so whatever it accepts can be passed in here.
 */
type PossibleDate = Parameters<typeof getDateObjectOrNull>[0];

/**
 * A single remaining part is returned as it is, and no parts at all give an empty string.
 */
const joinWithDash = (parts: string[]) => parts.filter(Boolean).join(" - ");

/** The cities of the airports. */
export const formatTranslatedAirportList = (airportIds: readonly string[] = [], t: TFunction) =>
  airportIds.map((id) => getAirportCity(t, id)).join(", ");

export const concatOriginAndDestination = ({
  origins,
  destinations,
  t,
}: {
  origins: readonly string[];
  destinations: readonly string[];
  t: TFunction;
}) =>
  joinWithDash([origins, destinations].map((airports) => formatTranslatedAirportList(airports, t)));

/** Days of one year name it once: "03. Mar - 10. Mar, 2027". */
export const formatDatesAndConcatSameYear = (first: PossibleDate, second: PossibleDate) => {
  const [firstDate, secondDate] = [getDateObjectOrNull(first), getDateObjectOrNull(second)];
  // The pair of same-year formats needs two dates that could be read. If one is missing, or the
  // trip runs from December into January, both sides take the common format.
  const [firstFormat, secondFormat] =
    firstDate && secondDate && isSameYear(firstDate, secondDate)
      ? [RECENT_SEARCHES_DATE_FORMAT_SAME_YEAR_LEFT, RECENT_SEARCHES_DATE_FORMAT_SAME_YEAR_RIGHT]
      : [RECENT_SEARCHES_DATE_FORMAT, RECENT_SEARCHES_DATE_FORMAT];
  return joinWithDash([
    formatPossibleDate(firstDate, firstFormat),
    formatPossibleDate(secondDate, secondFormat),
  ]);
};
