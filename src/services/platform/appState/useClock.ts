import { useCallback, useState } from "react";
import { useInterval } from "@/common/hooks/useInterval";
import { useAppIsActive } from "./useAppIsActive";

const MINUTE = 60_000;

/** What a reading of the clock gives, which changes while the app is open and while it rests. */
export const useClock = <Reading extends string | number>(read: () => Reading): Reading => {
  const [reading, setReading] = useState(read);
  const update = useCallback(() => setReading(read()), [read]);
  useInterval(update, MINUTE);
  useAppIsActive(update);
  return reading;
};
