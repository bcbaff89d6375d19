/*
 * Gives the passenger types with their age limits, which shift with the origins. From a British
 * airport, ages 12 to 15 are adolescents and adults begin at 16; otherwise adults begin at 12.
 */
import type { PaxType } from "../../../src/services/backend/master-data/records";
import { stations } from "../../network";

/**
 * An unknown airport id counts as not British.
 */
const isBritish = (airportId: string) =>
  stations.some(({ id, country }) => id === airportId && country === "GB");

/** Only British flights have a price of their own for young adults. */
export const listPaxTypes = (originIds: string[]): PaxType[] => {
  // One British origin among several is enough.
  const hasAdolescents = originIds.some(isBritish);
  const adolescents: PaxType = {
    id: "ADOLESCENT",
    adult: false,
    minAge: 12,
    minAgeCalculationReference: "OUTBOUND_FLIGHT",
    maxAge: 15,
    maxAgeCalculationReference: "OUTBOUND_FLIGHT",
    cmsKey: "paxTypes/ADOLESCENT",
  };
  // The ranges have to join without gaps: 0 to 1, 2 to 11, then either 12 to 15 and 16 upwards, or
  // 12 upwards. The adult minimum and the adolescent entry must therefore change together.
  return [
    {
      id: "ADULT",
      adult: true,
      minAge: hasAdolescents ? 16 : 12,
      minAgeCalculationReference: "OUTBOUND_FLIGHT",
      cmsKey: "paxTypes/ADULT",
    },
    ...(hasAdolescents ? [adolescents] : []),
    {
      id: "CHILD",
      adult: false,
      minAge: 2,
      minAgeCalculationReference: "OUTBOUND_FLIGHT",
      maxAge: 11,
      maxAgeCalculationReference: "OUTBOUND_FLIGHT",
      cmsKey: "paxTypes/CHILD",
    },
    {
      id: "INFANT",
      adult: false,
      minAge: 0,
      minAgeCalculationReference: "OUTBOUND_FLIGHT",
      maxAge: 1,
      maxAgeCalculationReference: "INBOUND_FLIGHT",
      maxPerAdult: 1,
      cmsKey: "paxTypes/INFANT",
    },
  ];
};
