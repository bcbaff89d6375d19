import DateTimePicker from "@react-native-community/datetimepicker";
import { useState } from "react";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { isIOS } from "@/services/platform/platform";
import type { DateDialogProps } from "./DateDialogProps";
import { InlineCalendarDialog } from "./InlineCalendarDialog";

const toDate = (date: string | undefined) =>
  date ? dateOnlyToDateObjectAtDeviceLocalMidnight(date) : undefined;

/** The platform's date dialog; open as long as it is mounted. */
export const DateDialog = ({
  initialDate,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
  testID,
}: DateDialogProps) => {
  const confirm = (date: Date) => onConfirm(deviceLocalDateToDateOnly(date));
  const newest = useNewestRef({ confirm, onCancel });
  // For another date or callback Android would open its dialog anew, back on the first day.
  const [opened] = useState(() => ({
    value: toDate(initialDate) ?? new Date(),
    onValueChange: (_event: unknown, date: Date) => newest.current.confirm(date),
    onDismiss: () => newest.current.onCancel(),
  }));
  const pickerProps = {
    mode: "date" as const,
    minimumDate: toDate(minimumDate),
    maximumDate: toDate(maximumDate),
    testID,
  };

  return isIOS ? (
    <InlineCalendarDialog
      {...pickerProps}
      value={opened.value}
      onConfirm={confirm}
      onCancel={onCancel}
    />
  ) : (
    <DateTimePicker {...pickerProps} {...opened} />
  );
};
