import { type PropsWithChildren, useId, useLayoutEffect } from "react";
import { handedSheets } from "./handedSheets";

/** Draws its children in the `SheetHost`, as soon as there is one. */
export const SheetPortal = ({ children }: PropsWithChildren) => {
  const id = useId();

  useLayoutEffect(() => handedSheets.set(id, children), [id, children]);
  useLayoutEffect(() => () => handedSheets.remove(id), [id]);

  return null;
};
