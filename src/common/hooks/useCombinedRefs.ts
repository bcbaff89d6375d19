import { type Ref, type RefObject, useLayoutEffect, useRef } from "react";

/** One reference for a component's element that also fills the references it was given. */
export function useCombinedRefs<T>(...references: (Ref<T> | undefined)[]): RefObject<T | null> {
  const combined = useRef<T>(null);
  useLayoutEffect(() => {
    for (const reference of references) {
      if (typeof reference === "function") {
        reference(combined.current);
      } else if (reference) {
        reference.current = combined.current;
      }
    }
  });
  return combined;
}
