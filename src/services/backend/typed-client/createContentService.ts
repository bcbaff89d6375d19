/*
 * Builds a typed client for a list of endpoints together with its React hooks. No plugin is added
 * here, and answers are returned without being checked against their schemas.
 */
import axios from "axios";

import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

import { arrayParamSerializer } from "../clients/arrayParamSerializer";
import { timeLimit } from "../clients/timeLimit";
import { createServiceClient } from "./createServiceClient";
import { createServiceHooks } from "./createServiceHooks";
import type { Endpoints } from "./defineEndpoints";

/** The content service gets no key and no identification. */
export function createContentService<const E extends Endpoints>({
  cacheName,
  endpoints,
}: {
  cacheName: string;
  endpoints: E;
}) {
  const api = createServiceClient({
    endpoints,
    checksAnswers: false,
    // Reads the base address only when it runs, since the configuration may not be there yet when
    // the service is created.
    createHttpClient: () =>
      axios.create({
        ...timeLimit,
        baseURL: getConfigValue(ConfigValues.OPTIMIZELY_URL),
        paramsSerializer: { serialize: arrayParamSerializer },
      }),
  });
  return { api, hooks: createServiceHooks(cacheName, api) };
}
