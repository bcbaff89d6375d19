/*
 * Turns a table of endpoints into an object with one function for each alias. A call checks its
 * input, waits for the configuration, lets the plugins add headers, sends the request and shows
 * the response to the plugins before the body is checked. All calls of one service client share
 * its HTTP client and its list of plugins.
 */
import type { AxiosInstance } from "axios";

import { logError } from "@/services/platform/logging";

import { getBackendConnections } from "../connections";
import type { ClientPlugin } from "./ClientPlugin";
import { checkAnswer } from "./checkAnswer";
import { type CheckedRequest, checkRequest } from "./checkRequest";
import type { Endpoint, Endpoints } from "./defineEndpoints";
import {
  type AnyRequestConfig,
  type ConfigArguments,
  isReadingMethod,
  type RequestBody,
  type ResponseBody,
} from "./requestTypes";

type Call<E extends Endpoint> = E["method"] extends "get" | "head"
  ? (...args: ConfigArguments<E>) => Promise<ResponseBody<E>>
  : (body: RequestBody<E>, ...args: ConfigArguments<E>) => Promise<ResponseBody<E>>;

export type ServiceClient<E extends Endpoints> = { [Alias in keyof E]: Call<E[Alias]> } & {
  readonly endpoints: E;
  use: (plugin: ClientPlugin) => void;
};

interface ServiceClientOptions<E extends Endpoints> {
  endpoints: E;
  /** Called once, by the first request after the configuration has been fetched. */
  createHttpClient: () => AxiosInstance;
  checksAnswers: boolean;
}

export function createServiceClient<const E extends Endpoints>({
  endpoints,
  createHttpClient,
  checksAnswers,
}: ServiceClientOptions<E>): ServiceClient<E> {
  const plugins: ClientPlugin[] = [];
  let httpClient: AxiosInstance | undefined;

  async function call(endpoint: Endpoint, config: AnyRequestConfig, body: unknown) {
    // Comes before the wait, so wrong input fails at once and no plugin is asked for a token.
    const checked = checkRequest(endpoint, config, body);
    await getBackendConnections().waitForConfiguration();
    // Nothing is awaited between test and assignment, so calls that waited together still share
    // one client.
    httpClient ??= createHttpClient();
    const response = await send(httpClient, endpoint, config, checked);
    if (!checksAnswers) {
      return response.data;
    }
    try {
      return checkAnswer(endpoint, response.data);
    } catch (error) {
      logError({ functionName: `${endpoint.method} ${endpoint.path}`, error });
      throw error;
    }
  }

  async function send(
    client: AxiosInstance,
    endpoint: Endpoint,
    config: AnyRequestConfig,
    { url, queries, headers, body }: CheckedRequest,
  ) {
    const request = { endpoint, config };
    for (const plugin of plugins) {
      // Plugins run one after another in the order they were added, and a later one replaces a
      // header of the same name. One that rejects here keeps the request from being sent.
      Object.assign(headers, await plugin.getHeaders?.(request));
    }
    const { method } = endpoint;
    const response = await client.request({ method, url, params: queries, headers, data: body });
    for (const plugin of plugins) {
      plugin.onResponse?.(response, request);
    }
    return response;
  }

  // The configuration is the first argument of a reading call but the second of any other, after
  // the body.
  const calls = Object.entries(endpoints).map(([alias, endpoint]) => [
    alias,
    isReadingMethod(endpoint.method)
      ? (config: AnyRequestConfig = {}) => call(endpoint, config, undefined)
      : (body: unknown, config: AnyRequestConfig = {}) => call(endpoint, config, body),
  ]);
  // Standing after the calls, `endpoints` and `use` win over an alias of the same name.
  return {
    ...Object.fromEntries(calls),
    endpoints,
    use: (plugin: ClientPlugin) => void plugins.push(plugin),
  };
}
