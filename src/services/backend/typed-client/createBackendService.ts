import axios, { type CreateAxiosDefaults } from "axios";

import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

import { arrayParamSerializer } from "../clients/arrayParamSerializer";
import type { RequestInterceptor } from "../clients/RequestInterceptor";
import { timeLimit } from "../clients/timeLimit";
import { userAgentInterceptor } from "../clients/userAgentInterceptor";
import { getValidAccessToken } from "../guest-account/getValidAccessToken";
import type { ClientPlugin } from "./ClientPlugin";
import { createMaxAgeStaleTimePlugin } from "./createMaxAgeStaleTimePlugin";
import { createServiceClient } from "./createServiceClient";
import { createServiceHooks } from "./createServiceHooks";
import type { Endpoints } from "./defineEndpoints";

interface BackendServiceOptions<E extends Endpoints> {
  /** One of QueryKeys. */
  cacheName: string;
  endpoints: E;
  /** Every request carries the guest's bearer token. */
  sendsToken?: boolean;
  /** Answers stay fresh for the time that their "Cache-Control" names. */
  usesMaxAge?: boolean;
  interceptors?: readonly RequestInterceptor[];
}

let defaultClientConfig: CreateAxiosDefaults | undefined;

/** Built for the first client of a backend service; a key that changes later waits for a restart. */
function getDefaultClientConfig(): CreateAxiosDefaults {
  defaultClientConfig ??= {
    headers: { "X-API-KEY": getConfigValue(ConfigValues.BH_API_AUTH) },
    paramsSerializer: { serialize: arrayParamSerializer },
    ...timeLimit,
  };
  return defaultClientConfig;
}

/** An answer 401 isn't tried again with a new token: the failure goes to the caller. */
const bearerTokenPlugin: ClientPlugin = {
  name: "BearerTokenPlugin",
  getHeaders: async (): Promise<Record<string, string>> => {
    const token = await getValidAccessToken();
    return token ? { Authorization: `Bearer ${token}` } : {};
  },
};

/** The typed client and the hooks of one of the airline's backend services. */
export function createBackendService<const E extends Endpoints>({
  cacheName,
  endpoints,
  sendsToken = false,
  usesMaxAge = false,
  interceptors = [],
}: BackendServiceOptions<E>) {
  const api = createServiceClient({
    endpoints,
    checksAnswers: true,
    createHttpClient: () => {
      const client = axios.create({
        ...getDefaultClientConfig(),
        baseURL: getConfigValue(ConfigValues.BH_API_URL),
      });
      for (const interceptor of [userAgentInterceptor, ...interceptors]) {
        client.interceptors.request.use(interceptor);
      }
      return client;
    },
  });
  const hooks = createServiceHooks(cacheName, api);
  if (sendsToken) {
    api.use(bearerTokenPlugin);
  }
  if (usesMaxAge) {
    api.use(createMaxAgeStaleTimePlugin({ hooks }));
  }
  return { api, hooks };
}
