import { z } from "zod";

import { basicError, refusal } from "../errorRecords";

/** Error answers of the services that know flights and their fares. */
export const errors = {
  400: z.array(basicError),
  401: basicError,
  403: refusal,
  500: basicError,
  502: basicError,
  503: basicError,
  504: basicError,
};
export const errorsWithNotFound = { ...errors, 404: basicError };
