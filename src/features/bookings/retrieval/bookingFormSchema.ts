import { z } from "zod";
import { createFormSchema } from "@/ui/forms/createFormSchema";
import { regexRefine, translatedCheck } from "@/ui/forms/translatedCheck";

/** Phone keyboards put this in the place of the plain one. */
const CURLED_APOSTROPHE = /\u2019/g;

/** Every check runs; a field shows the message of the first that fails. */
export const bookingFormSchema = createFormSchema({
  lastName: z
    .string()
    .min(1)
    .trim()
    .normalize()
    .overwrite((name) => name.replace(CURLED_APOSTROPHE, "'"))
    .check(regexRefine("alphabetic")),
  bookingRef: z
    .string()
    .trim()
    .check(
      translatedCheck("length.bookingRefMin", ({ length }) => length >= 6),
      translatedCheck("length.bookingRefMax", ({ length }) => length <= 11),
      regexRefine("bookingRef"),
    ),
  deptDate: z.string().min(1, "date.departure").check(regexRefine("dateOnly")),
  tourOperator: z.string().trim().optional(),
});

export type BookingFormFields = z.infer<typeof bookingFormSchema>;
