import { useEffect } from "react";
import { logger } from "@/services/platform/logging";
import { getNumberFormatSettings } from "@/services/platform/numberFormat";
import { useAppDispatch } from "@/state/hooks";
import { systemSlice } from "@/state/system/systemSlice";

/** Takes over the device's number format, which prices are written in. */
export const useNumberFormatSettings = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    getNumberFormatSettings().then(
      (settings) => dispatch(systemSlice.actions.setNumberFormatSettings(settings)),
      (error) => logger.error("Error getting number format settings: ", error),
    );
  }, [dispatch]);
};
