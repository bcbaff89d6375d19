import { REQUEST_TIMEOUT, REQUEST_TIMEOUT_ERROR_MESSAGE } from "@/common/constants";

/** For every client: a service that never answers would keep its callers waiting for good. */
export const timeLimit = {
  timeout: REQUEST_TIMEOUT,
  timeoutErrorMessage: REQUEST_TIMEOUT_ERROR_MESSAGE,
};
