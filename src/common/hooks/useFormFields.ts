import { useState } from "react";
import type { FormValues } from "../forms";
import { getObjectEntries } from "../objects";

/** The state of a form whose fields are pairs of value and error; a changed value has no error yet. */
export function useFormFields<Form extends object>(initialForm: Form) {
  const [fields, setFields] = useState(initialForm);

  const change = (values: FormValues<Form>) => {
    const changed = getObjectEntries(values).map(([name, value]) => [name, { value }]);
    setFields((current) => ({ ...current, ...Object.fromEntries(changed) }));
  };
  return { fields, setFields, change };
}
