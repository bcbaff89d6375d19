/*
 * Builds addresses of the booking service from the configured base and a path, and appends encoded
 * query parameters.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

/**
 * Null, undefined and an empty text all count as no value; the name itself goes in unencoded.
 */
export type QueryParameter = [name: string, value: string | null | undefined];

export const getBookingServiceAddress = (path: string): string =>
  getConfigValue(ConfigValues.API_URL) + path;

/** Parameters without a value are left out. */
export const addQuery = (address: string, parameters: readonly QueryParameter[]): string =>
  `${address}?${parameters
    .flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []))
    .join("&")}`;
