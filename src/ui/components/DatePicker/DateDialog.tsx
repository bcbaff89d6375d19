import DateTimePicker from "@react-native-community/datetimepicker";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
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
  const pickerProps = {
    mode: "date" as const,
    value: toDate(initialDate) ?? new Date(),
    minimumDate: toDate(minimumDate),
    maximumDate: toDate(maximumDate),
    testID,
  };
  const confirm = (date: Date) => onConfirm(deviceLocalDateToDateOnly(date));

  return isIOS ? (
    <InlineCalendarDialog {...pickerProps} onConfirm={confirm} onCancel={onCancel} />
  ) : (
    <DateTimePicker
      {...pickerProps}
      onValueChange={(_event, date) => confirm(date)}
      onDismiss={onCancel}
    />
  );
};
