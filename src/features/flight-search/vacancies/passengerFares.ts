import { getObjectEntries } from "@/common/objects";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import type { PaxTypeId } from "@/services/backend/master-data/enumerations";
import type { PassengerCounts } from "../state/FlightSearchSelectedData";

export const passengerGroups = {
  ADULT: "adults",
  ADOLESCENT: "adolescents",
  CHILD: "children",
  INFANT: "infants",
} as const satisfies Record<PaxTypeId, keyof PassengerCounts>;

export const listPaxTypes = (pax: PassengerCounts): PaxTypeId[] =>
  getObjectEntries(passengerGroups).flatMap(([type, group]) => (pax[group] > 0 ? [type] : []));

/** Whose fare a passenger pays: only British routes have fares for adolescents. */
export const getFareType = (paxTypeId: PaxTypeId, isBritish: boolean): PaxTypeId =>
  paxTypeId === "ADOLESCENT" && !isBritish ? "ADULT" : paxTypeId;

type SoldFare = Pick<FlightVacancy, "compartmentId" | "tariffId" | "paxType">;

/** Those of the passenger types that can't buy the fare. */
export const listExcludedTypes = (
  vacancies: SoldFare[],
  { compartmentId, tariffId }: Omit<SoldFare, "paxType">,
  fareTypes: PaxTypeId[],
): PaxTypeId[] =>
  fareTypes.filter(
    (type) =>
      !vacancies.some(
        (vacancy) =>
          vacancy.paxType === type &&
          vacancy.compartmentId === compartmentId &&
          vacancy.tariffId === tariffId,
      ),
  );

/** The adults' part of every fare that all who travel can buy. */
export const listBookableFares = <Vacancy extends SoldFare>(
  vacancies: Vacancy[],
  fareTypes: PaxTypeId[],
): Vacancy[] =>
  vacancies.filter(
    (vacancy) =>
      vacancy.paxType === "ADULT" && listExcludedTypes(vacancies, vacancy, fareTypes).length === 0,
  );
