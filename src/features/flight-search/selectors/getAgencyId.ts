import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getCountryCode } from "@/services/platform/deviceLocale";

/** Read for every request: selectors may run before the remote configuration has come. */
export const getAgencyId = (): string => {
  const isNorthAmerica = ["US", "CA"].includes(getCountryCode() ?? "");
  return getConfigValue(
    isNorthAmerica ? ConfigValues.AGENCY_ID_US_CA : ConfigValues.AGENCY_ID_OTHERS,
  );
};
