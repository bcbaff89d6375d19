import axios, {
  AxiosError,
  AxiosHeaders,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from "axios";

/** Addresses without a host belong to the server that the app comes from. */
const ORIGIN = "http://localhost:8080";

type RequestHandler = (request: Request) => Response | Promise<Response>;

/**
 * For tests: sends every request of the HTTP clients to a handler in this process, such as the
 * `fetch` of a Hono app. Call it before the first request: clients keep the transport they start
 * with.
 */
export function answerRequestsWith(handler: RequestHandler): void {
  axios.defaults.adapter = async (config) => {
    const answer = await withTimeout(config, async (signal) => {
      const response = await handler(toRequest(config, signal));
      return { response, text: await response.text() };
    });
    return settle(config, answer);
  };
}

function toRequest(config: InternalAxiosRequestConfig, signal: AbortSignal): Request {
  return new Request(new URL(axios.getUri(config), ORIGIN), {
    method: config.method?.toUpperCase(),
    headers: Object.entries(config.headers.toJSON()).map(([name, value]) => [name, String(value)]),
    body: config.data,
    signal,
  });
}

async function withTimeout<Answer>(
  config: InternalAxiosRequestConfig,
  answer: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    if (config.timeout) {
      timer = setTimeout(() => {
        const message = config.timeoutErrorMessage ?? `timeout of ${config.timeout}ms exceeded`;
        reject(new AxiosError(message, AxiosError.ECONNABORTED, config));
        controller.abort();
      }, config.timeout);
    }
  });
  try {
    return await Promise.race([answer(controller.signal), timeout]);
  } catch (error) {
    throw error instanceof AxiosError
      ? error
      : new AxiosError("Network Error", AxiosError.ERR_NETWORK, config);
  } finally {
    clearTimeout(timer);
  }
}

function settle(
  config: InternalAxiosRequestConfig,
  { response, text }: { response: Response; text: string },
): AxiosResponse {
  const { status, statusText } = response;
  const headers = AxiosHeaders.from(Object.fromEntries(response.headers));
  const answer = { data: text, status, statusText, headers, config };
  if (config.validateStatus?.(status) ?? true) {
    return answer;
  }
  const code = status < 500 ? AxiosError.ERR_BAD_REQUEST : AxiosError.ERR_BAD_RESPONSE;
  throw new AxiosError(`Request failed with status code ${status}`, code, config, null, answer);
}
