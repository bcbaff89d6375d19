/*
 * Registers a declared endpoint on a router and puts its schemas around the given answer function.
 * Path parameters, queries and body are parsed first, then the function gets the typed result, and
 * what it returns is checked before it is sent. An HTTPException from any of these steps becomes a
 * JSON refusal with its status; other errors are thrown on.
 */
import type { Context, Hono } from "hono";
import { HTTPException } from "hono/http-exception";
import { z } from "zod";
import { checkAnswer } from "../src/services/backend/typed-client/checkAnswer";
import type {
  Endpoint,
  ParameterSchemas,
} from "../src/services/backend/typed-client/defineEndpoints";
import { readBody } from "./readBody";

/**
 * Without schemas the type has no keys, so reading an undeclared query is a type error.
 */
type Values<Schemas> = Schemas extends ParameterSchemas
  ? z.output<z.ZodObject<Schemas>>
  : Record<never, never>;

interface PlayedRequest<E extends Endpoint> {
  /** Path parameters. */
  params: Record<string, string>;
  queries: Values<E["queries"]>;
  body: E["body"] extends z.ZodType ? z.output<E["body"]> : undefined;
}

/**
 * Answers are typed as the schema's input, before parsing, while requests are typed as its output.
 */
type Answer<E extends Endpoint> = E["response"] extends z.ZodType
  ? z.input<E["response"]>
  : undefined;

/** Query strings hold texts only, and lists joined by ",". */
const fromText = (schema: unknown, text: string): unknown => {
  // Wrappers come off first: for an optional list of numbers, "1,2" is unwrapped, split and turned
  // into [1, 2].
  if (schema instanceof z.ZodOptional || schema instanceof z.ZodDefault) {
    return fromText(schema.unwrap(), text);
  }
  if (schema instanceof z.ZodArray) {
    return text.split(",").map((element) => fromText(schema.element, element));
  }
  // Text that isn't a number becomes NaN, which the schema then refuses with status 400.
  if (schema instanceof z.ZodNumber) return Number(text);
  if (schema instanceof z.ZodBoolean) return text === "true";
  return text;
};

const readQueries = (c: Context, schemas: ParameterSchemas = {}) => {
  const given = Object.entries(c.req.query()).map(([name, text]) => [
    name,
    fromText(schemas[name], text),
  ]);
  return readValues(schemas, Object.fromEntries(given));
};

const readValues = (schemas: ParameterSchemas = {}, values: unknown) => {
  // Loose, so that undeclared parameters are kept as text instead of being refused.
  const result = z.looseObject(schemas).safeParse(values);
  if (!result.success) throw new HTTPException(400, { message: z.prettifyError(result.error) });
  return result.data;
};

/** Some services report the reasons of a refused request as a list. */
const describeRefusal = ({ errors }: Endpoint, error: HTTPException) => {
  const body = { message: error.message };
  const expectsList = errors?.[error.status] instanceof z.ZodArray;
  return expectsList ? [body] : body;
};

/**
 * Answers a declared endpoint of a typed service. Requests and our own answers are checked with the
 * schemas that the app uses; an answer that breaks them becomes an error 500 naming the field.
 */
export const playEndpoint = <E extends Endpoint>(
  router: Hono,
  endpoint: E,
  answer: (request: PlayedRequest<E>, c: Context) => Answer<E> | Promise<Answer<E>>,
) =>
  router.on(endpoint.method.toUpperCase(), endpoint.path, async (c) => {
    try {
      // Evaluated in order, so wrong parameters are reported before the body is read.
      const request = {
        params: readValues(endpoint.params, c.req.param()),
        queries: readQueries(c, endpoint.queries),
        body: endpoint.body && (await readBody(c, endpoint.body)),
      } as PlayedRequest<E>;
      const body: unknown = await answer(request, c);
      checkAnswer(endpoint, body);
      return endpoint.response ? c.json(body) : c.body(null, 204);
    } catch (error) {
      if (!(error instanceof HTTPException)) throw error;
      // An exception that brings its own response is answered with it, unchanged.
      if (error.res) return error.res;
      return c.json(describeRefusal(endpoint, error), error.status);
    }
  });
