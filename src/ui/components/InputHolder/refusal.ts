import { createContext, useContext, useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";

/** One attempt to send a form in which something was wrong. */
export interface Refusal {
  isShown: boolean;
}

/** Stands around the fields of a form. */
export const RefusalContext = createContext<Refusal | undefined>(undefined);

/** Effects run in the order of the fields, so that the first wrong one gets the focus. */
export const useRefusalFocus = (error: string | undefined, focus: () => void) => {
  const refusal = useContext(RefusalContext);
  const field = useNewestRef({ error, focus });

  useEffect(() => {
    if (!refusal || refusal.isShown || !field.current.error) return;
    refusal.isShown = true;
    field.current.focus();
  }, [refusal, field]);
};
