import { flightOfferHooks } from "@/services/backend/flight-offer/flightOfferApi";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { queryClient } from "@/services/backend/queryClient";

/** Loads the flights of all open screens anew. Gives the ids of the fares that are among them. */
export const rereadFareIds = async (): Promise<Set<string>> => {
  const openLists = {
    queryKey: flightOfferHooks.getKeyByPath("get", "/flightVacancies"),
    type: "active",
  } as const;
  await queryClient.refetchQueries(openLists);
  const answers = queryClient.getQueriesData<FlightVacancy[]>(openLists);
  return new Set(answers.flatMap(([, fares = []]) => fares.map(({ id }) => id)));
};
