import { useRef } from "react";

/** The same record as long as its fields stay equal, for callers that write it into every render. */
export const useMemoizedRecord = <Value extends object | undefined>(record: Value): Value => {
  const kept = useRef(record);
  if (JSON.stringify(kept.current) !== JSON.stringify(record)) kept.current = record;
  return kept.current;
};
