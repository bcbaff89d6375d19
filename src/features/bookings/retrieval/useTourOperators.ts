import { useTranslation } from "react-i18next";
import { masterdataHooks } from "@/services/backend/master-data/masterdataApi";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { selectTourOperators } from "./selectTourOperators";

/** Until they are loaded there is only the entry for a trip without one. */
export const useTourOperators = () => {
  const { t } = useTranslation();
  const { data } = useQueryWithExtensions(
    masterdataHooks,
    "getTourOperators",
    {},
    { select: (operators) => selectTourOperators(operators, t) },
  );
  return data ?? selectTourOperators([], t);
};
