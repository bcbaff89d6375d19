/*
 * Makes chosen requests wait, fail or get a made-up answer. The middleware takes the first fitting
 * fault from the state's list and runs it through fixed steps: hold, delay, cut connection, answer
 * instead. Only a fault that passes all of them lets the service answer, and its headers are then
 * set on that answer. The list is shared and changes in place: taking a fault counts it down, and
 * a held request looks at the list again and again.
 */
import type { HonoRequest, MiddlewareHandler } from "hono";
import { z } from "zod";
import { wait } from "../src/common/wait";
import { ConnectionCut } from "./answerError";
import type { SandboxState } from "./SandboxState";

export const faultSchema = z.strictObject({
  method: z.string().optional(),
  path: z.string().startsWith("/"),
  status: z.int().min(200).max(599).optional(),
  body: z.unknown().optional(),
  headers: z.record(z.string(), z.string()).optional(),
  delayMs: z.number().min(0).optional(),
  hold: z.boolean().optional(),
  drop: z.boolean().optional(),
  times: z.int().min(0).optional(),
});

export type Fault = z.infer<typeof faultSchema>;

/**
 * The Response constructor throws when one of these statuses comes with a body.
 */
const statusesWithoutBody = [204, 205, 304];

const MILLISECONDS_BETWEEN_LOOKS = 20;

/**
 * The path is a prefix, so "/api" also fits "/apis/x". Without a method, a fault fits them all.
 */
const fits = (fault: Fault, { method, path }: HonoRequest) =>
  path.startsWith(fault.path) && (fault.method ?? method).toUpperCase() === method;

const takeFault = (faults: Fault[], request: HonoRequest) => {
  const fault = faults.find((candidate) => fits(candidate, request) && candidate.times !== 0);
  // With times 2 the fault applies twice, then stays in the list at 0 and is passed over; without
  // times it never runs out.
  if (fault?.times) fault.times -= 1;
  return fault;
};

/** Ends early when the client has given up, so that no timer outlives its request. */
const delay = (milliseconds: number, signal: AbortSignal) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    signal.addEventListener("abort", () => {
      clearTimeout(timer);
      resolve();
    });
  });

/** Until no fault of the list holds the request back any more, or the client has given up. */
const waitForRelease = async (state: SandboxState, request: HonoRequest) => {
  // Ignores times, so a hold whose last use was just taken still holds until it leaves the list or
  // its flag is cleared.
  const isHeld = () => state.faults.some((fault) => fault.hold && fits(fault, request));
  while (isHeld() && !request.raw.signal.aborted) await wait(MILLISECONDS_BETWEEN_LOOKS);
};

const answerInstead = ({ status = 200, body, headers: givenHeaders }: Fault) => {
  const headers = new Headers(givenHeaders);
  // Only undefined means no body; null is sent as JSON.
  if (body === undefined || statusesWithoutBody.includes(status)) {
    return new Response(null, { status, headers });
  }
  const isText = typeof body === "string";
  if (!headers.has("content-type")) {
    headers.set("content-type", isText ? "text/plain; charset=utf-8" : "application/json");
  }
  return new Response(isText ? body : JSON.stringify(body), { status, headers });
};

/**
 * Applies the first fault that fits the request. One that only delays or sets headers leaves the answer
 * to the service.
 */
export const applyFaults =
  (state: SandboxState): MiddlewareHandler =>
  async (c, next) => {
    const fault = takeFault(state.faults, c.req);
    if (!fault) return next();
    if (fault.hold) await waitForRelease(state, c.req);
    if (fault.delayMs) await delay(fault.delayMs, c.req.raw.signal);
    if (fault.drop) throw new ConnectionCut();
    if (fault.status !== undefined || fault.body !== undefined) return answerInstead(fault);
    await next();
    for (const [name, value] of Object.entries(fault.headers ?? {})) c.header(name, value);
  };
