import { z } from "zod";

/** Bodies of error answers, the same for all of the airline's typed services. */
export const basicError = z.looseObject({ message: z.string() });
export type BasicError = z.infer<typeof basicError>;

export const errorBody = z.looseObject({
  messageCode: z.string().optional(),
  location: z.string().optional(),
});
export type ErrorBody = z.infer<typeof errorBody>;

export const detailedError = z.looseObject({
  timestamp: z.iso.datetime({ offset: true }).optional(),
  message: z.string(),
  path: z.string().optional(),
  errors: z.array(errorBody).optional(),
});
export type DetailedError = z.infer<typeof detailedError>;

/** The flight services' answer 403 names nothing but its reasons. */
export const refusal = z.looseObject({ errors: z.array(errorBody).optional() });
export type Refusal = z.infer<typeof refusal>;
