import type { RequestConfig } from "../typed-client/requestTypes";
import type { flightOfferEndpoints } from "./endpoints";
import type { FlightVacancy } from "./vacancyRecords";

const MOST_PER_CALL = 100;

type Config = RequestConfig<(typeof flightOfferEndpoints)["getFlightVacancies"]>;

/** Calls until a call brings less than it could; a failed call fails them all. */
export const getAllFlightVacancies = async (
  getFlightVacancies: (config: Config) => Promise<FlightVacancy[]>,
  config: Config,
): Promise<FlightVacancy[]> => {
  const vacancies = await getFlightVacancies(config);
  let hasMore = vacancies.length >= MOST_PER_CALL;
  for (let offset = vacancies.length; hasMore; ) {
    const queries = { ...config.queries, offset };
    const page = await getFlightVacancies({ ...config, queries });
    offset += page.length;
    // The list can move between two calls, and a fare then comes twice.
    const known = new Set(vacancies.map(({ id }) => id));
    const added = page.filter(({ id }) => !known.has(id));
    vacancies.push(...added);
    hasMore = page.length >= MOST_PER_CALL && added.length > 0;
  }
  return vacancies;
};
