import { useCallback } from "react";
import { useAfterFirstScreen } from "@/common/hooks/useAfterFirstScreen";
import { logger } from "@/services/platform/logging";
import { getNumberFormatSettings } from "@/services/platform/numberFormat";
import { useAppDispatch } from "@/state/hooks";
import { systemSlice } from "@/state/system/systemSlice";

/** Takes over the device's number format, which prices are written in. Browsers need long to tell it. */
export const useNumberFormatSettings = () => {
  const dispatch = useAppDispatch();

  const takeOver = useCallback(
    () =>
      getNumberFormatSettings().then(
        (settings) => dispatch(systemSlice.actions.setNumberFormatSettings(settings)),
        (error) => logger.error("Error getting number format settings: ", error),
      ),
    [dispatch],
  );
  useAfterFirstScreen(takeOver);
};
