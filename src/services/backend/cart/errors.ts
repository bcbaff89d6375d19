import { z } from "zod";

import { basicError } from "../errorRecords";
import { detailedError } from "./records";

/** What the purchase services answer when something is wrong, in groups that endpoints share. */
export const failures = {
  400: z.array(basicError),
  401: basicError,
  403: basicError,
  500: basicError,
  503: basicError,
};

export const notFound = { 404: basicError };

export const conflict = { 409: detailedError };

/** The services behind the service. */
export const badGateway = { 502: basicError };
export const upstream = { ...badGateway, 504: basicError };
