import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { remoteConfig } from "@/config/remoteConfig";
import { getCountryCode } from "@/services/platform/deviceLocale";

let lastRead: { configVersion: number; id: string } | undefined;

const readAgencyId = () => {
  const isNorthAmerica = ["US", "CA"].includes(getCountryCode() ?? "");
  return getConfigValue(
    isNorthAmerica ? ConfigValues.AGENCY_ID_US_CA : ConfigValues.AGENCY_ID_OTHERS,
  );
};

/**
 * Selectors ask at every change of the store, also before the configuration has come. An id that it lacks
 * would be recorded each time, so it is read once from each configuration.
 */
export const getAgencyId = (): string => {
  const configVersion = remoteConfig.getVersion();
  if (lastRead?.configVersion !== configVersion) lastRead = { configVersion, id: readAgencyId() };
  return lastRead.id;
};
