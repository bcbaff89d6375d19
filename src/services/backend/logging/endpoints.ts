import { z } from "zod";

import { defineEndpoints } from "../typed-client/defineEndpoints";
import { basicError, detailedError, log } from "./records";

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
