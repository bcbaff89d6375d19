import { type RefObject, useLayoutEffect, useRef } from "react";

/** Lets a timer or subscription that outlives a render reach the value of the newest one. */
export function useNewestRef<T>(value: T): RefObject<T> {
  const newest = useRef(value);
  useLayoutEffect(() => {
    newest.current = value;
  });
  return newest;
}
