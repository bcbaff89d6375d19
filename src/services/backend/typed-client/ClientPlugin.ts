import type { AxiosResponse } from "axios";

import type { Endpoint } from "./defineEndpoints";
import type { AnyRequestConfig } from "./requestTypes";

export interface PluginRequest {
  endpoint: Endpoint;
  /** The configuration as the caller gave it. */
  config: AnyRequestConfig;
}

export interface ClientPlugin {
  name: string;
  /** Headers to add to the request; a rejection fails the call before anything is sent. */
  getHeaders?: (request: PluginRequest) => Promise<Record<string, string>>;
  onResponse?: (response: AxiosResponse, request: PluginRequest) => void;
}
