import { deviceLocalDateToDateOnly } from "@/common/dates";
import { type Fitting, listOf, recordOf, text } from "@/common/schemas";
import type { FlightSearchSelectedData } from "./FlightSearchSelectedData";

/**
 * `_createdAt` and `_updatedAt` are points in time in UTC. The rest of the selection stays in `data`
 * as it was stored.
 */
export const readRecentSearch = recordOf(
  {
    _id: text,
    _updatedAt: text,
    data: recordOf(
      { origins: listOf(text), destinations: listOf(text) },
      { outboundDate: text, inboundDate: text },
    ),
  },
  { _createdAt: text },
);
export type RecentSearch = Fitting<typeof readRecentSearch>;

/** Each holds every fare of its flights, and all of them are read at every start. */
const MAX_STORED_SEARCHES = 10;

/** Journey type and passengers don't tell searches apart. */
export const generateRecentSearchId = ({
  origins,
  destinations,
  outboundDate,
  inboundDate,
}: Pick<
  FlightSearchSelectedData,
  "origins" | "destinations" | "outboundDate" | "inboundDate"
>): string =>
  [origins.join(","), destinations.join(","), outboundDate ?? "", inboundDate ?? ""].join("_");

export const isStillAhead = ({ data }: RecentSearch, today: string) =>
  (data.outboundDate ?? "") >= today;

/** Of two used at the same moment, the one later in the list comes first. */
export const sortByLastUse = (searches: RecentSearch[]) =>
  [...searches]
    .reverse()
    .sort((a, b) => Number(b._updatedAt > a._updatedAt) - Number(b._updatedAt < a._updatedAt));

/** A known search is renewed in its place. A new one opens the list and drops what is past or too much. */
export const recordRecentSearch = (
  searches: RecentSearch[],
  data: FlightSearchSelectedData,
  now = new Date(),
): RecentSearch[] => {
  if (!data.outboundDate) return searches;
  const _id = generateRecentSearchId(data);
  const _updatedAt = now.toISOString();
  const known = searches.find((search) => search._id === _id);
  if (known) {
    const renewed = { data, _id, _createdAt: known._createdAt || _updatedAt, _updatedAt };
    return searches.map((search) => (search === known ? renewed : search));
  }
  const today = deviceLocalDateToDateOnly(now);
  const ahead = searches.filter((search) => isStillAhead(search, today));
  const lastUsed = new Set(sortByLastUse(ahead).slice(0, MAX_STORED_SEARCHES - 1));
  return [
    { data, _id, _createdAt: _updatedAt, _updatedAt },
    ...ahead.filter((search) => lastUsed.has(search)),
  ];
};
