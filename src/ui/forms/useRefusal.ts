import { useState } from "react";
import type { Refusal } from "@/ui/components/InputHolder";

/**
 * The rule of all forms: one that isn't sent gives its first wrong field the focus. `refuse` is called
 * together with setting the errors, and `refusal` goes into the `RefusalContext` around the fields.
 */
export const useRefusal = () => {
  const [refusal, setRefusal] = useState<Refusal>();
  return { refusal, refuse: () => setRefusal({ isShown: false }) };
};
