import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { masterdataHooks } from "@/services/backend/master-data/masterdataApi";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { selectTourOperators } from "./selectTourOperators";

/** Until they are loaded there is only the entry for a trip without one. */
export const useTourOperators = () => {
  const { t } = useTranslation();
  const { data: operators } = useQueryWithExtensions(masterdataHooks, "getTourOperators", {});
  // The form draws itself anew with every letter that is typed.
  return useMemo(() => selectTourOperators(operators ?? [], t), [operators, t]);
};
