/*
 * Moves a form's state to a zod schema and back. The state is a record of fields, each with a
 * value and an error; one function strips it to plain values, the other takes a parse result and
 * updates the state through a React setter. On success the parsed data replaces the whole state,
 * on failure only the fields with errors change.
 */
import type { Dispatch, SetStateAction } from "react";
import { flattenError, type ZodSafeParseResult } from "zod";

import { getObjectEntries, isKeyOfObject } from "./objects";
import { isTruthy } from "./truthiness";

export interface FormField<Value = unknown> {
  value?: Value;
  error?: string;
}

/**
 * Maps each field to the type of its value. Every name is optional, since a field without a value
 * is left out.
 */
export type FormValues<State> = {
  [Name in keyof State]?: NonNullable<State[Name]> extends FormField<infer Value> ? Value : never;
};

/** The plain values of a form, for the schema that checks them. */
export function formValuesToSchema<State extends object>(formState: State): FormValues<State>;
export function formValuesToSchema<State extends object>(
  formState: State | undefined,
): FormValues<State> | undefined;
export function formValuesToSchema(
  formState: Record<string, FormField | undefined> | undefined,
): Record<string, unknown> | undefined {
  // The key decides, not the value: a field whose value is "" or undefined is kept, one without
  // the key is dropped.
  return (
    formState &&
    Object.fromEntries(
      Object.entries(formState).flatMap(([name, field]) =>
        field && isKeyOfObject(field, "value") ? [[name, field.value]] : [],
      ),
    )
  );
}

/** Writes the outcome of a schema's check into the form: the cleaned state, or the errors. */
export function handleSafeParseResult<State extends object>(
  result: ZodSafeParseResult<State>,
  setFormState: Dispatch<SetStateAction<State>>,
  firstErrorOnly = false,
): void {
  if (result.success) {
    setFormState(result.data);
    return;
  }
  // Zod groups messages by the first step of their path, so an issue at code.value is listed under
  // code.
  const messagesByField = getObjectEntries<Record<string, string[] | undefined>>(
    flattenError(result.error).fieldErrors,
  );
  // The errors are merged into the state that is current when the update runs, so values typed
  // meanwhile are not overwritten by older ones.
  setFormState((formState) => {
    const fieldsWithErrors = messagesByField.map(([name, messages]) => {
      const present = messages?.filter(isTruthy) ?? [];
      // The fallback belongs to the joined text alone: no messages give undefined instead of "".
      const error = firstErrorOnly ? present[0] : present.join(" ") || undefined;
      return [name, { ...(formState as Record<string, FormField>)[name], error }];
    });
    return { ...formState, ...Object.fromEntries(fieldsWithErrors) };
  });
}

/** An optional field that was emptied stores no value. */
export function emptyStringToUndefined<T>(value: T): Exclude<T, ""> | undefined {
  return value === "" ? undefined : (value as Exclude<T, "">);
}
