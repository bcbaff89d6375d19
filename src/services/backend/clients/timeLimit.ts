import axios, { AxiosError } from "axios";

import { REQUEST_TIMEOUT, REQUEST_TIMEOUT_ERROR_MESSAGE } from "@/common/constants";

/** For every client: a service that never answers would keep its callers waiting for good. */
export const timeLimit = {
  timeout: REQUEST_TIMEOUT,
  timeoutErrorMessage: REQUEST_TIMEOUT_ERROR_MESSAGE,
};

const transport = axios.defaults.adapter;

/** Android reports a request that it ended at the limit as a lost network. All clients send this way. */
axios.defaults.adapter = async (config) => {
  const start = performance.now();
  try {
    return await axios.getAdapter(transport, config)(config);
  } catch (error) {
    const { timeout = 0, timeoutErrorMessage } = config;
    const isOver = timeout > 0 && performance.now() - start >= timeout;
    if (!isOver || !(error instanceof AxiosError) || error.code !== AxiosError.ERR_NETWORK) {
      throw error;
    }
    throw new AxiosError(timeoutErrorMessage, AxiosError.ECONNABORTED, config, error.request);
  }
};
