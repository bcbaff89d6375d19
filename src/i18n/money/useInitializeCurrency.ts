/*
 * Sets the preferred currency from the device's currency codes once the backend's currencies are
 * loaded. The effect runs again when the list or the preferred currency changes, and ends early
 * while there is no list or when the user's own choice is in the store. Without a match it falls
 * back to the default currency.
 */
import { useEffect } from "react";
import { DEFAULT_CURRENCY } from "@/common/constants";
import { useCurrencies } from "@/services/backend/queries/useCurrencies";
import { getCurrencyCodes } from "@/services/platform/deviceLocale";
import { logDebugInfo } from "@/services/platform/logging";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { selectPreferredCurrency } from "@/state/system/selectors";
import { systemSlice } from "@/state/system/systemSlice";

/** Chooses the currency by the device's regions as long as nobody has chosen one. */
export const useInitializeCurrency = () => {
  const dispatch = useAppDispatch();
  const apiSupportedCurrencies = useCurrencies();
  const appSetCurrency = useAppSelector(selectPreferredCurrency);

  useEffect(() => {
    const log = (message: string, details: object) =>
      void logDebugInfo(`useInitializeCurrency: ${message}`, details);

    if (!apiSupportedCurrencies) {
      log("apiSupportedCurrencies not loaded", { apiSupportedCurrencies });
      return;
    }
    if (appSetCurrency._setByUser) {
      log("preferredCurrency already set", { appSetCurrency });
      return;
    }

    // The order of the backend's list decides, not the device's: with EUR before USD in the list,
    // a device that names USD and then EUR gets EUR.
    const systemSetCurrencies = getCurrencyCodes();
    const matchedCurrency =
      apiSupportedCurrencies.find(({ id }) => systemSetCurrencies.includes(id)) ?? DEFAULT_CURRENCY;
    log("setting preferredCurrency", {
      matchedCurrency,
      systemSetCurrencies,
      apiSupportedCurrencies,
    });
    dispatch(systemSlice.actions.setPreferredCurrency(matchedCurrency));
  }, [apiSupportedCurrencies, appSetCurrency, dispatch]);
};
