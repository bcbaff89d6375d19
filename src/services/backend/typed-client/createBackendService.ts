import axios from "axios";

import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

import { getDefaultClientConfig } from "../clients/defaultClientConfig";
import type { RequestInterceptor } from "../clients/RequestInterceptor";
import { userAgentInterceptor } from "../clients/userAgentInterceptor";
import { getValidAccessToken } from "../guest-account/getValidAccessToken";
import { createBearerTokenPlugin } from "./createBearerTokenPlugin";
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
    api.use(createBearerTokenPlugin({ getToken: () => getValidAccessToken() }));
  }
  if (usesMaxAge) {
    api.use(createMaxAgeStaleTimePlugin({ hooks }));
  }
  return { api, hooks };
}
