/*
 * Describes the logging service's single call, a POST of one log record, with the body expected
 * for each error status; only 400 brings a list.
 */
import { z } from "zod";

import { basicError, detailedError } from "../errorRecords";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { log } from "./records";

export const loggingEndpoints = defineEndpoints({
  log: {
    method: "post",
    path: "/logs",
    body: log,
    errors: {
      400: z.array(basicError),
      401: basicError,
      403: basicError,
      404: basicError,
      409: detailedError,
      500: basicError,
      503: basicError,
    },
  },
});
