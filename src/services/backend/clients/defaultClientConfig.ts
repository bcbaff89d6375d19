import type { CreateAxiosDefaults } from "axios";

import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

import { arrayParamSerializer } from "./arrayParamSerializer";
import { timeLimit } from "./timeLimit";

let defaultClientConfig: CreateAxiosDefaults | undefined;

/** Built for the first client of a backend service; a key that changes later waits for a restart. */
export function getDefaultClientConfig(): CreateAxiosDefaults {
  defaultClientConfig ??= {
    headers: { "X-API-KEY": getConfigValue(ConfigValues.BH_API_AUTH) },
    paramsSerializer: { serialize: arrayParamSerializer },
    ...timeLimit,
  };
  return defaultClientConfig;
}
