import { HTTPException } from "hono/http-exception";

/** The answer 409 of the purchase services, which says more than their other errors. */
export class ConflictError extends HTTPException {
  constructor(message: string, messageCode: string) {
    const timestamp = new Date().toISOString().replace("Z", "");
    const body = { timestamp, message, errors: [{ messageCode }] };
    super(409, { message, res: Response.json(body, { status: 409 }) });
  }
}
