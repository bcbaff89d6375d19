/*
 * Reads the basic auth user and password from the configuration; if either is empty, the result is
 * undefined.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

export const getCredential = () => {
  const username = getConfigValue(ConfigValues.BASIC_AUTH_USER);
  const password = getConfigValue(ConfigValues.BASIC_AUTH_PASSWORD);
  return username && password ? { username, password } : undefined;
};
