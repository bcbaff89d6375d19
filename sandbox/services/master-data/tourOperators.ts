/*
 * A fixed list of tour operators. They are identified by code and have no id, so a lookup by id
 * does not work on them.
 */
import type { TourOperator } from "../../../src/services/backend/master-data/records";

export const tourOperators: TourOperator[] = [
  { code: "AZU", description: "Azurelle Ferien", alteaCode: "AZF" },
  { code: "FJO", description: "Fjordwind Reisen", alteaCode: "FJW" },
  { code: "KOR", description: "Korallo Touristik", alteaCode: "KRT" },
  { code: "LIM", description: "Limonara Urlaub", alteaCode: "LMU" },
  { code: "SOL", description: "Solenta Reisen", alteaCode: "SLR" },
];
