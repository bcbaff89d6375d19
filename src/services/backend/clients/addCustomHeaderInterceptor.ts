/*
 * Builds an interceptor that adds headers to one endpoint's requests. A value that is empty or
 * can't be calculated is logged and thrown, which rejects the request before it is sent.
 */
import { logger } from "@/services/platform/logging";

import type { RequestInterceptor } from "./RequestInterceptor";

interface CustomHeader {
  name: string;
  /** A function is called anew for every request. */
  value: string | (() => string);
}

/** Sets the headers on requests of this path and method only. */
export function addCustomHeaderInterceptor(
  path: string,
  method: string,
  headers: readonly CustomHeader[],
): RequestInterceptor {
  return (request) => {
    // Compares the whole url as the caller gave it, without the base address: "/Carts" matches
    // "/carts", but "/carts?a=1" doesn't. A request without a url or method doesn't match either.
    const isMeant =
      request.url?.toLowerCase() === path.toLowerCase() &&
      request.method?.toLowerCase() === method.toLowerCase();
    if (isMeant) {
      for (const header of headers) {
        request.headers.set(header.name, getHeaderValue(header));
      }
    }
    return request;
  };
}

function getHeaderValue({ name, value }: CustomHeader): string {
  const text = typeof value === "function" ? calculate(name, value) : value;
  if (text === "") {
    const message = `Header value for ${name} can't be an empty string.`;
    logger.error(message);
    throw new Error(message);
  }
  return text;
}

function calculate(name: string, getValue: () => string): string {
  try {
    return getValue();
  } catch (error) {
    logger.error(`Error when calculating header value for ${name}: ${error}`);
    // Thrown again unchanged, so the caller sees the original error.
    throw error;
  }
}
