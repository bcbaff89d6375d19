import { StackScreen } from "@/navigation/routeNames";
import { logError } from "@/services/platform/logging";
import { ConfigValues } from "./ConfigValues";
import { getConfigValue } from "./getConfigValue";

/** Features that the operator can switch off without a new release. */
export const Feature = {
  MMB: "mmb",
  OCI: "oci",
  FLIGHT_SEARCH: "flight_search",
  APIS: "apis",
  REPORT_BAGGAGE: "report_baggage",
} as const;
export type Feature = (typeof Feature)[keyof typeof Feature];

/** The screens that go with a switched-off feature. */
export const FeatureScreens: Readonly<Partial<Record<StackScreen, Feature>>> = {
  [StackScreen.BookingOverviewFlightDetails]: Feature.MMB,
  [StackScreen.LegacyOnlineCheckin]: Feature.OCI,
  [StackScreen.FlightSearchLegacyBookWebview]: Feature.FLIGHT_SEARCH,
  [StackScreen.ApisEntry]: Feature.APIS,
};

type Switches = ReadonlyMap<string, unknown>;

let parsed: { text: string; switches: Switches } | undefined;

const parseSwitches = (text: string): Switches => {
  try {
    const switches: unknown = JSON.parse(text);
    if (typeof switches === "object" && switches !== null && !Array.isArray(switches)) {
      return new Map(Object.entries(switches));
    }
    throw new Error("The feature switches are not a JSON object");
  } catch (error) {
    logError({ functionName: "getRemoteFeatureToggle", error: String(error) });
    return new Map();
  }
};

/** Switches are read while screens are drawn: a text is parsed, and its failure recorded, once. */
const getSwitches = (text: string): Switches => {
  if (parsed?.text !== text) parsed = { text, switches: parseSwitches(text) };
  return parsed.switches;
};

/** A feature that isn't mentioned is on, and so is every feature when the value can't be read. */
export const getRemoteFeatureToggle = (feature: Feature | ""): boolean => {
  const text = getConfigValue(ConfigValues.FEATURE_SWITCHES);
  if (!feature || !text) return true;

  const value = getSwitches(text).get(feature);
  return value === undefined || value === true || value === "true";
};
