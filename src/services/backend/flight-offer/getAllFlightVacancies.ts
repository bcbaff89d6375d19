import type { RequestConfig } from "../typed-client/requestTypes";
import type { flightOfferEndpoints } from "./endpoints";
import type { FlightVacancy } from "./vacancyRecords";

const MOST_PER_CALL = 100;
/** A family's fares for one day can fill a dozen calls, and each takes its time on a bad connection. */
const CALLS_AT_ONCE = 3;

type Config = RequestConfig<(typeof flightOfferEndpoints)["getFlightVacancies"]>;

/**
 * When a call brings as much as it can, further ones follow side by side, until one brings less. A
 * failed call fails them all, unless it asked for what lies behind the end.
 */
export const getAllFlightVacancies = async (
  getFlightVacancies: (config: Config) => Promise<FlightVacancy[]>,
  config: Config,
): Promise<FlightVacancy[]> => {
  const getFurther = (offset: number) =>
    getFlightVacancies({ ...config, queries: { ...config.queries, offset } });

  const vacancies = await getFlightVacancies(config);
  const known = new Set(vacancies.map(({ id }) => id));
  let hasMore = vacancies.length >= MOST_PER_CALL;
  for (let offset = MOST_PER_CALL; hasMore; offset += CALLS_AT_ONCE * MOST_PER_CALL) {
    const calls = Array.from({ length: CALLS_AT_ONCE }, (_, index) =>
      getFurther(offset + index * MOST_PER_CALL),
    );
    for (const call of await Promise.allSettled(calls)) {
      if (!hasMore) break;
      if (call.status === "rejected") throw call.reason;
      // The list can move between two calls, and a fare then comes twice.
      const added = call.value.filter(({ id }) => !known.has(id));
      for (const vacancy of added) known.add(vacancy.id);
      vacancies.push(...added);
      hasMore = call.value.length >= MOST_PER_CALL && added.length > 0;
    }
  }
  return vacancies;
};
