import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import type {
  FlightProductDetail,
  FlightProductDetailsView,
} from "@/services/backend/flight-search/records";
import { CompartmentId, type PaxTypeId } from "@/services/backend/master-data/enumerations";

type Fare = Pick<FlightVacancy, "compartmentId" | "tariffId">;

export interface FareProducts {
  summary: FlightProductDetail[];
  full: FlightProductDetail[];
}

export const listOfferedCompartments = (vacancies: Pick<FlightVacancy, "compartmentId">[]) =>
  Object.values(CompartmentId).filter((id) =>
    vacancies.some(({ compartmentId }) => compartmentId === id),
  );

/** What the passenger chooses from: each stands for the fares of all who travel. */
export const listAdultVacancies = (vacancies: FlightVacancy[]) =>
  vacancies
    .filter(({ paxType }) => paxType === "ADULT")
    .sort((a, b) => Number(a.price) - Number(b.price));

/** The same fare for every passenger type; a type that it isn't sold to gets "". */
export const collectFareIds = (
  vacancies: FlightVacancy[],
  { compartmentId, tariffId }: Fare,
): Record<PaxTypeId, string> => {
  const ids = { ADULT: "", ADOLESCENT: "", CHILD: "", INFANT: "" };
  for (const vacancy of vacancies) {
    const isSameFare = vacancy.compartmentId === compartmentId && vacancy.tariffId === tariffId;
    if (isSameFare) ids[vacancy.paxType] = vacancy.id;
  }
  return ids;
};

/** The first view is the short one, whatever it calls itself. */
export const getFareProducts = (
  [summary, full]: FlightProductDetailsView[],
  { compartmentId, tariffId }: Fare,
): FareProducts => {
  const pick = (view?: FlightProductDetailsView) =>
    (view?.details ?? []).filter(
      (product) => product.tariffId === tariffId && product.compartmentId === compartmentId,
    );
  return { summary: pick(summary), full: pick(full) };
};
