import type { z } from "zod";

import type { Endpoint, Endpoints, ParameterSchemas } from "./defineEndpoints";

type PathParameterName<Path extends string> = Path extends `${infer Start}/${infer Rest}`
  ? PathParameterName<Start> | PathParameterName<Rest>
  : Path extends `:${infer Name}`
    ? Name
    : never;

type PathParameters<E extends Endpoint> = {
  [Name in PathParameterName<E["path"]>]: E extends {
    params: { [Key in Name]: infer Schema extends z.ZodType };
  }
    ? z.input<Schema>
    : string;
};

type QueryParameters<E extends Endpoint> = E extends { queries: infer S extends ParameterSchemas }
  ? z.input<z.ZodObject<S>>
  : Record<never, never>;

/** A member that may be left out when nothing in it is required. */
type Section<Name extends string, Content> =
  Partial<Content> extends Content ? { [Key in Name]?: Content } : { [Key in Name]: Content };

export type RequestConfig<E extends Endpoint = Endpoint> = Section<"params", PathParameters<E>> &
  Section<"queries", QueryParameters<E>> & { headers?: Record<string, string | undefined> };

/** What any request configuration looks like to code that serves all endpoints. */
export interface AnyRequestConfig {
  params?: Record<string, unknown>;
  queries?: Record<string, unknown>;
  headers?: Record<string, string | undefined>;
}

/** Followed by further arguments; the configuration may be left out when nothing is required. */
export type ConfigArguments<E extends Endpoint, Rest extends unknown[] = []> =
  Partial<RequestConfig<E>> extends RequestConfig<E>
    ? [config?: RequestConfig<E>, ...rest: Rest]
    : [config: RequestConfig<E>, ...rest: Rest];

export type RequestBody<E extends Endpoint> = E extends { body: infer B extends z.ZodType }
  ? z.input<B>
  : // biome-ignore lint/suspicious/noConfusingVoidType: lets a call leave the argument out
    void;

export type ResponseBody<E extends Endpoint> = E extends { response: infer R extends z.ZodType }
  ? z.output<R>
  : undefined;

type ReadingMethod = "get" | "head";

export type QueryAlias<E extends Endpoints> = {
  [Alias in keyof E]: E[Alias]["method"] extends ReadingMethod ? Alias : never;
}[keyof E] &
  string;

export type MutationAlias<E extends Endpoints> = Exclude<keyof E & string, QueryAlias<E>>;

export function isReadingMethod(method: Endpoint["method"]): method is ReadingMethod {
  return method === "get" || method === "head";
}
