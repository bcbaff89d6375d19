/*
 * Defines the format of the records for the central log, as schemas that check at run time and as
 * the types derived from them. A log record wraps optional metadata and optional details.
 */
import { z } from "zod";

/** Further fields are kept in every record. */
const severity = z.enum(["WARNING", "INFO", "ERROR", "DEBUG", "TRACE"]);

/** Where the service files the record. */
const logMetadata = z.looseObject({
  index: z.string(),
  source: z.string(),
  sourcetype: z.string(),
});

/**
 * The timestamp needs a time zone, either "Z" or an offset.
 */
const extLogData = z.looseObject({
  timestamp: z.iso.datetime({ offset: true }),
  message: z.string(),
  messageCode: z.string(),
  severity,
  spanId: z.string(),
  description: z.string().optional(),
  identifier: z.string(),
  component: z.string().optional(),
  context: z.string(),
  hostName: z.string(),
  path: z.string().optional(),
  query: z.string().optional(),
  clientAgent: z.string(),
  clientId: z.string().optional(),
  customerId: z.string().optional(),
});

/**
 * Even an empty object passes, but details that are given must be complete.
 */
export const log = z.looseObject({
  message: z.string().optional(),
  severity: severity.optional(),
  metadata: logMetadata.optional(),
  extLogData: extLogData.optional(),
});

export type Severity = z.infer<typeof severity>;
export type LogMetadata = z.infer<typeof logMetadata>;
export type ExtLogData = z.infer<typeof extLogData>;
export type Log = z.infer<typeof log>;
