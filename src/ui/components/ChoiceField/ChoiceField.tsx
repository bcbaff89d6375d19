import { InputHolder, type InputHolderProps } from "../InputHolder";
import { ChosenValue } from "./ChosenValue";

export interface ChoiceFieldProps
  extends Omit<InputHolderProps, "children" | "onPress" | "rightIcon"> {
  rightIcon: NonNullable<InputHolderProps["rightIcon"]>;
  placeholder?: string;
  onOpen: () => void;
}

/** A field whose value is chosen elsewhere: in a sheet or a dialog that a press opens. */
export const ChoiceField = ({
  value,
  placeholder,
  rightIcon,
  onOpen,
  ...frame
}: ChoiceFieldProps) => {
  const { error, readOnly, testID } = frame;

  return (
    <InputHolder
      {...frame}
      rightIcon={readOnly ? undefined : rightIcon}
      onPress={readOnly ? undefined : onOpen}
      value={value}
    >
      <ChosenValue
        value={value}
        placeholder={placeholder}
        error={error}
        testID={testID && `${testID}_text_input`}
      />
    </InputHolder>
  );
};
