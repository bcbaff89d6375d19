import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { masterdataHooks } from "@/services/backend/master-data/masterdataApi";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import type { SomethingWentWrongProps } from "@/ui/navigation/SomethingWentWrong";
import { selectTourOperators } from "./selectTourOperators";

/** Until they are loaded there is only the entry for a trip without one. */
export const useTourOperators = () => {
  const { t } = useTranslation();
  const { data, errorCode, isManuallyRefetching, manuallyRefetch } = useQueryWithExtensions(
    masterdataHooks,
    "getTourOperators",
    {},
  );
  // The form draws itself anew with every letter that is typed.
  const tourOperators = useMemo(() => selectTourOperators(data ?? [], t), [data, t]);
  const loadFailure: SomethingWentWrongProps | undefined =
    errorCode && !data
      ? {
          errorCode,
          message: t("general:tour_operator_load_error"),
          onTryAgain: manuallyRefetch,
          isTryingAgain: isManuallyRefetching,
        }
      : undefined;
  return { tourOperators, loadFailure };
};
