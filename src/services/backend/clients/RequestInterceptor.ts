/*
 * Types a function that returns the axios request, directly or through a promise.
 */
import type { InternalAxiosRequestConfig } from "axios";

export type RequestInterceptor = (
  request: InternalAxiosRequestConfig,
) => InternalAxiosRequestConfig | Promise<InternalAxiosRequestConfig>;
