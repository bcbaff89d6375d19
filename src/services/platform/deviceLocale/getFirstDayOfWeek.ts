/*
 * Finds the first day of the week by asking the device, then a table by country, and falls back to
 * Monday.
 */
import { getCountryCode } from "./getCountryCode";
import { readFirstWeekday } from "./readFirstWeekday";

const [SUNDAY, MONDAY, FRIDAY, SATURDAY] = [0, 1, 5, 6];

const FRIDAY_COUNTRIES = "MV";
const SATURDAY_COUNTRIES = "AE AF BH DJ DZ EG IQ IR JO KW LY OM QA SD SY";
const SUNDAY_COUNTRIES =
  "AG AS BD BR BS BT BW BZ CA CO DM DO ET GB GT GU HK HN ID IL IN JM JP KE KH KR LA MH MM MO MT MX " +
  "MZ NI NP PA PE PH PK PR PT PY SA SG SV TH TT TW UM US VE VI WS YE ZA ZW";

/**
 * Turns the lists into pairs such as EG and 6. Countries that start on Monday need no entry, as a
 * miss ends there.
 */
const firstDayByCountry = new Map(
  [
    { countries: FRIDAY_COUNTRIES, day: FRIDAY },
    { countries: SATURDAY_COUNTRIES, day: SATURDAY },
    { countries: SUNDAY_COUNTRIES, day: SUNDAY },
  ].flatMap(({ countries, day }) => countries.split(" ").map((country) => [country, day] as const)),
);

const askDevice = () => {
  try {
    return readFirstWeekday();
  } catch {
    // Only undefined or null passes on to the country; a 0 for Sunday is kept.
    return undefined;
  }
};

/** From 0 for Sunday to 6 for Saturday: as the device is set, else as usual in its country. */
export const getFirstDayOfWeek = async (): Promise<number> =>
  askDevice() ?? firstDayByCountry.get(getCountryCode() ?? "") ?? MONDAY;
