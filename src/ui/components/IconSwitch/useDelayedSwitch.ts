import { useRef, useState } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";

/** Shows a press at once and reports it when the knob has arrived; every press counts. */
export const useDelayedSwitch = (
  value: boolean,
  onChange: ((value: boolean) => void) | undefined,
  delay: number,
) => {
  const [pressedValue, setPressedValue] = useState<boolean>();
  const openReports = useRef(0);
  const report = useNewestRef(onChange);
  const isOn = pressedValue ?? value;

  const press = () => {
    const wantedValue = !isOn;
    setPressedValue(wantedValue);
    openReports.current += 1;
    setTimeout(() => {
      openReports.current -= 1;
      report.current?.(wantedValue);
      if (openReports.current === 0) setPressedValue(undefined);
    }, delay);
  };

  return { isOn, press };
};
