import type { Endpoint } from "./defineEndpoints";
import { parseWithSchema } from "./parseWithSchema";

/** The body as the endpoint declares it for this status, or a TypedClientError. */
export function checkAnswer(endpoint: Endpoint, status: number, body: unknown): unknown {
  const isSuccess = status >= 200 && status < 300;
  const schema = isSuccess ? endpoint.response : endpoint.errors?.[status];
  const what = `answer ${status} of ${endpoint.method} ${endpoint.path}`;
  return schema ? parseWithSchema(schema, body, what) : undefined;
}
