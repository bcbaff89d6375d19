/*
 * Accepts batches of records from the app and appends them to the shared state in the order they
 * arrive.
 */
import { Hono } from "hono";
import { z } from "zod";
import { readBody } from "../readBody";
import type { SandboxState } from "../SandboxState";

/**
 * Only the kind is checked; a loose object keeps all other fields.
 */
const recordSchema = z.looseObject({ kind: z.enum(["event", "crash", "log", "attributes"]) });
/**
 * One record of an unknown kind makes the whole batch invalid.
 */
const batchSchema = z.object({ records: z.array(recordSchema) });

export type AppRecord = z.infer<typeof recordSchema>;

/** The sink for analytics events, crash records, log lines and user attributes. */
export const createRecords = (state: SandboxState) =>
  new Hono().post("/", async (c) => {
    const { records } = await readBody(c, batchSchema);
    state.records.push(...records);
    return c.body(null, 204);
  });
