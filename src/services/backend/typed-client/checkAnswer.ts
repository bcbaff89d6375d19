import type { Endpoint } from "./defineEndpoints";
import { parseWithSchema } from "./parseWithSchema";

/** The body as the endpoint declares it, or a TypedClientError. */
export function checkAnswer({ method, path, response }: Endpoint, body: unknown): unknown {
  return response && parseWithSchema(response, body, `answer of ${method} ${path}`);
}
