import { isTruthy } from "@/common/truthiness";

/**
 * The query string without its "?". Empty values go, and with them 0 and false: the services take a
 * missing parameter for these.
 */
export function arrayParamSerializer(queries: Record<string, unknown>): string {
  return Object.entries(queries)
    .filter(([, value]) => (Array.isArray(value) ? value.length > 0 : isTruthy(value)))
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeValue(value)}`)
    .join("&");
}

function encodeValue(value: unknown): string {
  const elements: unknown[] = Array.isArray(value) ? value : [value];
  return elements.map((element) => encodeURIComponent(String(element))).join(",");
}
