import {
  type MouseEvent,
  type SyntheticEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { catchBackButton } from "@/services/platform/backButton";
import { createDoubleTapGuard } from "@/services/platform/dialogElement.web";
import { BLACK_50 } from "@/ui/design-system/tokens";
import { nameByHeading } from "../accessibility/nameByHeading";
import { Calendar } from "./calendar/Calendar";
import type * as phone from "./DateDialog";

const dialogStyle = {
  display: "flex",
  boxSizing: "border-box",
  width: "100%",
  maxWidth: "none",
  height: "100%",
  maxHeight: "none",
  padding: 16,
  border: 0,
  outline: 0,
  overflow: "auto",
  backgroundColor: BLACK_50,
} as const;

/** Browsers' own date dialogs speak the browser's language, not the app's. */
export const DateDialog: typeof phone.DateDialog = ({ onCancel, testID, ...calendarProps }) => {
  const dialog = useRef<HTMLDialogElement>(null);
  const headingID = useId();
  const [isDoubleTap] = useState(createDoubleTapGuard);
  const newestOnCancel = useNewestRef(onCancel);

  // Opened before the calendar's own effects put the focus on a day.
  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    const releaseBackButton = catchBackButton(() => newestOnCancel.current());
    return () => {
      releaseBackButton();
      // Gives the focus back to the field.
      element?.close();
    };
  }, [newestOnCancel]);

  useLayoutEffect(
    () => (dialog.current ? nameByHeading(dialog.current, headingID) : undefined),
    [headingID],
  );

  const ignoreDoubleTap = (event: MouseEvent) => {
    if (isDoubleTap(event)) event.stopPropagation();
  };
  const cancel = (event: SyntheticEvent) => {
    event.preventDefault();
    onCancel();
  };
  const cancelBeside = (event: MouseEvent) => {
    if (event.target === event.currentTarget) onCancel();
  };

  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: Escape does the same
    <dialog
      ref={dialog}
      data-testid={testID}
      style={dialogStyle}
      onCancel={cancel}
      onClickCapture={ignoreDoubleTap}
      onClick={cancelBeside}
    >
      <Calendar {...calendarProps} onCancel={onCancel} />
    </dialog>
  );
};
