/*
 * Checks a call's parameters, headers and body against the endpoint's schemas and builds the parts
 * of the request from the parsed values. Path parameters are checked by their own schemas first
 * and then once more as they enter the path.
 */
import { z } from "zod";

import type { Endpoint, ParameterSchemas } from "./defineEndpoints";
import { parseWithSchema } from "./parseWithSchema";
import type { AnyRequestConfig } from "./requestTypes";

export interface CheckedRequest {
  /** The endpoint's path with its parameters filled in. */
  url: string;
  queries: Record<string, unknown>;
  headers: Record<string, string>;
  /**
   * Undefined when the endpoint declares no body, even if the caller passed one.
   */
  body: unknown;
}

/**
 * An empty string would leave a gap between two slashes; the number 0 is accepted.
 */
const pathParameter = z.union([z.string().min(1), z.number()]);

/** Fills in declared defaults; throws a TypedClientError when something breaks its schema. */
export function checkRequest(
  endpoint: Endpoint,
  config: AnyRequestConfig,
  body: unknown,
): CheckedRequest {
  const name = `of ${endpoint.method} ${endpoint.path}`;
  const params = checkParameters(endpoint.params, config.params, `path parameter ${name}`);
  const headers = checkParameters(endpoint.headers, config.headers, `header ${name}`);
  return {
    url: endpoint.path.replace(/:(\w+)/g, (_, key: string) => {
      // A placeholder without a value fails here. For "/carts/:id", the id "a/b" gives
      // "/carts/a%2Fb" and stays one segment.
      const value = parseWithSchema(pathParameter, params[key], `path parameter ${key} ${name}`);
      return encodeURIComponent(String(value));
    }),
    queries: checkParameters(endpoint.queries, config.queries, `query parameter ${name}`),
    headers: Object.fromEntries(
      Object.entries(headers).flatMap(([key, value]) =>
        value === undefined ? [] : [[key, String(value)]],
      ),
    ),
    body: endpoint.body ? parseWithSchema(endpoint.body, body, `body ${name}`) : undefined,
  };
}

/** Parameters that the endpoint doesn't declare pass unchecked. */
function checkParameters(
  schemas: ParameterSchemas = {},
  values: Record<string, unknown> = {},
  what: string,
): Record<string, unknown> {
  // Goes through the schemas and not the values, so a missing parameter gets its default or fails.
  const checked = Object.entries(schemas).map(([key, schema]) => [
    key,
    parseWithSchema(schema, values[key], `${what} ${key}`),
  ]);
  // Parsed values come last and replace the raw ones.
  return { ...values, ...Object.fromEntries(checked) };
}
