import type { z } from "zod";

export type ParameterSchemas = Readonly<Record<string, z.ZodType>>;

export interface Endpoint {
  method: "get" | "head" | "post" | "put" | "patch" | "delete";
  /** Relative to the service's base address; a segment ":name" stands for a path parameter. */
  path: string;
  /** A path parameter without a schema is any text that isn't empty. */
  params?: ParameterSchemas;
  queries?: ParameterSchemas;
  headers?: ParameterSchemas;
  body?: z.ZodType;
  /** Left out when the answer has no body. */
  response?: z.ZodType;
  /** Bodies of the declared error answers by status. */
  errors?: Readonly<Record<number, z.ZodType>>;
}

/** The endpoints of a service by their alias. */
export type Endpoints = Readonly<Record<string, Endpoint>>;

/** Lists of endpoints import nothing of the app, so that the sandbox can check its answers too. */
export function defineEndpoints<const E extends Endpoints>(endpoints: E): E {
  return endpoints;
}
