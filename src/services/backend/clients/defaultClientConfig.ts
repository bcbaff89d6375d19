import type { CreateAxiosDefaults } from "axios";

import { REQUEST_TIMEOUT, REQUEST_TIMEOUT_ERROR_MESSAGE } from "@/common/constants";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

import { arrayParamSerializer } from "./arrayParamSerializer";

let defaultClientConfig: CreateAxiosDefaults | undefined;

/** Built for the first client of a backend service; a key that changes later waits for a restart. */
export function getDefaultClientConfig(): CreateAxiosDefaults {
  defaultClientConfig ??= {
    headers: { "X-API-KEY": getConfigValue(ConfigValues.BH_API_AUTH) },
    paramsSerializer: { serialize: arrayParamSerializer },
    timeout: REQUEST_TIMEOUT,
    timeoutErrorMessage: REQUEST_TIMEOUT_ERROR_MESSAGE,
  };
  return defaultClientConfig;
}
