import { isIOS } from "@/services/platform/platform";
import type { ChoicePickerProps } from "./ChoicePickerProps";
import { DialogPicker } from "./DialogPicker";
import { WheelPicker } from "./WheelPicker";

/** The platform's own way to choose one of a few. */
export const ChoicePicker = (props: ChoicePickerProps) =>
  isIOS ? <WheelPicker {...props} /> : <DialogPicker {...props} />;
