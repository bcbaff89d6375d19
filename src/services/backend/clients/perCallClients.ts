import axios, { type AxiosInstance } from "axios";

import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

import { timeLimit } from "./timeLimit";

/** A new client at every call, so that it follows the configuration at once. */
export async function getApiClient(): Promise<AxiosInstance> {
  const authorization = getBasicAuthorization();
  return axios.create({
    ...timeLimit,
    baseURL: getConfigValue(ConfigValues.API_URL),
    headers: authorization ? { Authorization: authorization } : {},
  });
}

/** Serves the older endpoints under the same address. */
export const getLegacyApiClient = getApiClient;

/** The check-in service expects the header even when it is empty. */
export async function getOciClient(): Promise<AxiosInstance> {
  return axios.create({
    ...timeLimit,
    baseURL: getConfigValue(ConfigValues.LINK_OCI_REST),
    headers: { Authorization: getBasicAuthorization() },
  });
}

/** The configured credential is encoded already. */
function getBasicAuthorization(): string {
  const credential = getConfigValue(ConfigValues.WEBSITE_AUTH);
  return credential ? `Basic ${credential}` : "";
}
