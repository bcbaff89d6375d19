/*
 * Runs a zod schema over a small form and checks how its outcome is written back into the state,
 * and how plain values are taken out of the fields.
 */
import { z } from "zod";

import { type FormField, formValuesToSchema, handleSafeParseResult } from "./forms";

interface BookingForm {
  code: FormField<string>;
  name: FormField<string>;
}

const schema = z.object({
  code: z.object({
    value: z
      .string()
      .trim()
      .min(6, "too short")

      .regex(/^[A-Z]/, "no letter"),
  }),
  name: z.object({ value: z.string().min(1, "missing") }),
});

/**
 * Plays React's state setter: an update function is applied to the current state at once, so the
 * new form can be returned.
 */
function submit(formState: BookingForm, firstErrorOnly?: boolean): BookingForm {
  let current = formState;
  handleSafeParseResult<BookingForm>(
    schema.safeParse(formState),
    (next) => {
      current = typeof next === "function" ? next(current) : next;
    },
    firstErrorOnly,
  );
  return current;
}

// The old error goes because a zod object drops keys it does not declare, and the trimmed code has
// just the six characters needed.
it("takes over the checked state", () => {
  expect(submit({ code: { value: " ABC123 ", error: "old" }, name: { value: "Li" } })).toEqual({
    code: { value: "ABC123" },
    name: { value: "Li" },
  });
});

// "1-" breaks both rules of the code. The name passes, so its field is left alone, old error
// included.
it("writes the messages of the wrong fields beside their values", () => {
  const form = { code: { value: "1-" }, name: { value: "Li", error: "old" } };
  expect(submit(form)).toEqual({
    code: { value: "1-", error: "too short no letter" },
    name: { value: "Li", error: "old" },
  });
  expect(submit(form, true).code.error).toBe("too short");
});

it("hands the schema the fields that have a value, an empty one included", () => {
  const form = { a: { value: 1, error: "x" }, b: { error: "x" }, c: { value: undefined } };
  const values = formValuesToSchema<Record<string, FormField | undefined>>({
    ...form,
    d: undefined,
  });
  // The strict comparison tells a key holding undefined (c) from a missing key (b and d).
  expect(values).toStrictEqual({ a: 1, c: undefined });
  expect(formValuesToSchema(undefined)).toBeUndefined();
});
