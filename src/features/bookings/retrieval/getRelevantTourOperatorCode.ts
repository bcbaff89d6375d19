import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import type { TourOperatorOption } from "./selectTourOperators";

/** The code by which the booking service knows the chosen operator; "" for none. */
export const getRelevantTourOperatorCode = (
  tourOperators: readonly TourOperatorOption[] | undefined,
  chosenCode: string | undefined,
): string | undefined => {
  if (!tourOperators || !chosenCode) return "";
  const chosen = tourOperators[Number.parseInt(chosenCode, 10)];
  const usesAlteaCode = getConfigValue(ConfigValues.TOUR_OPERATOR_USE_ALTEACODE) === "true";
  return usesAlteaCode ? chosen?._alteaCode : chosen?._code;
};
