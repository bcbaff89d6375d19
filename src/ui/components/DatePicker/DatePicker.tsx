import { useEffect, useState } from "react";
import { Keyboard, type StyleProp, type ViewStyle } from "react-native";
import { STANDARD_DATE_PICKER_FORMAT } from "@/common/dateFormats";
import { getFormattedDateOnly } from "@/common/dates";
import { ChoiceField } from "../ChoiceField";
import { moveIntoRange } from "./calendar/dayRange";
import { DateDialog } from "./DateDialog";

/** All days are texts "yyyy-MM-dd". */
export interface DatePickerProps {
  initialDate?: string;
  /** Where the opened calendar starts while the field is empty, within the days it allows. */
  startDate?: string;
  /** Also called once for the `initialDate` with which the field is first shown. */
  onDateChange: (date: string) => void;
  minimumDate?: string;
  maximumDate?: string;
  label?: string;
  hint?: string;
  error?: string;
  disabled?: boolean;
  readOnly?: boolean;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  identityTag?: string;
}

/** A form field for a calendar day. */
export const DatePicker = ({
  initialDate,
  startDate,
  onDateChange,
  minimumDate = "0000-01-01",
  maximumDate,
  testID,
  containerStyle,
  identityTag: _identityTag,
  ...frame
}: DatePickerProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const [shown, setShown] = useState({ date: initialDate, initialDate });
  if (shown.initialDate !== initialDate) setShown({ date: initialDate, initialDate });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first date is reported
  useEffect(() => {
    if (initialDate) onDateChange(initialDate);
  }, []);

  const open = () => {
    Keyboard.dismiss();
    setIsOpen(true);
  };
  const confirm = (date: string) => {
    setIsOpen(false);
    setShown({ date, initialDate });
    onDateChange(date);
  };

  return (
    <>
      <ChoiceField
        {...frame}
        testID={testID}
        style={containerStyle}
        value={getFormattedDateOnly(shown.date, STANDARD_DATE_PICKER_FORMAT)}
        rightIcon="Calendar"
        onOpen={open}
      />
      {isOpen && (
        <DateDialog
          initialDate={
            shown.date ?? (startDate && moveIntoRange(startDate, { minimumDate, maximumDate }))
          }
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          onConfirm={confirm}
          onCancel={() => setIsOpen(false)}
          testID={testID && `${testID}_modal`}
        />
      )}
    </>
  );
};
