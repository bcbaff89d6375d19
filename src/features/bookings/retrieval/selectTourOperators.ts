import type { TourOperator } from "@/services/backend/master-data/records";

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
