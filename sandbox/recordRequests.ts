import type { MiddlewareHandler } from "hono";
import type { SandboxState } from "./SandboxState";

export interface RecordedRequest {
  at: string;
  method: string;
  path: string;
  /** A parameter that occurs several times has a list of values. */
  query: Record<string, string | string[]>;
  headers: Record<string, string>;
  /** JSON as a value, anything else as text, null without a body. */
  body: unknown;
  /** Null while there is no answer, and for good when the connection was cut. */
  status: number | null;
}

const parseBody = (text: string): unknown => {
  if (text === "") return null;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const readQuery = (parameters: Record<string, string[]>) =>
  Object.fromEntries(
    Object.entries(parameters).map(([name, values]) => {
      const [first = "", ...others] = values;
      return [name, others.length > 0 ? values : first];
    }),
  );

export const recordRequests =
  (state: SandboxState): MiddlewareHandler =>
  async (c, next) => {
    const request: RecordedRequest = {
      at: new Date().toISOString(),
      method: c.req.method,
      path: c.req.path,
      query: readQuery(c.req.queries()),
      headers: c.req.header(),
      body: null,
      status: null,
    };
    state.requests.push(request);
    request.body = parseBody(await c.req.text());
    await next();
    request.status = c.res.status;
  };
