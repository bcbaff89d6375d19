import { z } from "zod";
import { isValidPhoneNumber } from "@/common/isValidPhoneNumber";

/** An empty field has no second error. */
const filledIn = z.string().min(1, { error: "msg_please_enter", abort: true });

/** The messages are keys of texts. */
export const contactSchema = z.array(
  z.object({
    email: filledIn.pipe(z.email("msg_email_invalid")),
    phone: filledIn.refine(isValidPhoneNumber, { error: "phone_number_not_valid" }),
  }),
);
