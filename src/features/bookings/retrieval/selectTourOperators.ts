import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import type { TourOperator } from "@/services/backend/master-data/records";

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

export interface TourOperatorOption {
  name: string;
  /** The place in the list: some operators share a code. */
  code: string;
  _code: string;
  _alteaCode: string;
}

/** The place of the entry for a trip without tour operator. */
export const NO_TOUR_OPERATOR = "0";

const getSortText = ({ description }: Partial<TourOperator>) => description?.toLowerCase() ?? "";

export const selectTourOperators = (
  operators: readonly Partial<TourOperator>[],
  translate: (key: string) => string,
): TourOperatorOption[] => {
  const none = { description: translate("general:no_tour_operator"), code: "", alteaCode: "" };
  const sorted = [...operators].sort((a, b) => getSortText(a).localeCompare(getSortText(b)));
  return [none, ...sorted].map(({ description = "", code = "", alteaCode = "" }, index) => ({
    name: description,
    code: String(index),
    _code: code,
    _alteaCode: alteaCode,
  }));
};
