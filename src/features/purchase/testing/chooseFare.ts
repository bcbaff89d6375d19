import { addDays, format } from "date-fns";
import { listFlightsOnSale } from "../../../../sandbox/fares/flightsOnSale";
import { listFares } from "../../../../sandbox/fares/listFares";

/** For tests: the cheapest fare that the sandbox sells for a flight in some days, with its product id. */
export const chooseFare = ({
  route = "FRA-PMI",
  inDays = 7,
  currencyId = "EUR",
  paxTypeId = "ADULT" as "ADULT" | "ADOLESCENT" | "CHILD" | "INFANT",
} = {}) => {
  const [from = "", to = ""] = route.split("-");
  const [flight] = listFlightsOnSale(from, to, format(addDays(new Date(), inDays), "yyyy-MM-dd"));
  const [fare] = flight ? listFares(flight, currencyId, [paxTypeId]) : [];
  if (!fare) throw new Error(`The sandbox sells no such fare from ${from} to ${to}.`);
  return fare;
};
