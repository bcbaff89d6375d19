import { type PropsWithChildren, useEffect } from "react";
import { Modal, type ModalProps } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { catchBackButton } from "@/services/platform/backButton";

interface CoveringWindowProps extends Pick<ModalProps, "supportedOrientations"> {
  /** What a screen reader calls it. */
  label?: string;
  /** Called by the back button and by the Escape key. */
  onBack: () => void;
}

/** Lies over the whole app, and keeps touches, keys and screen readers from what lies below. */
export const CoveringWindow = ({
  label,
  onBack,
  children,
  ...props
}: PropsWithChildren<CoveringWindowProps>) => {
  const newestOnBack = useNewestRef(onBack);

  // The browser's back button doesn't reach the modal.
  useEffect(() => catchBackButton(() => newestOnBack.current()), [newestOnBack]);

  return (
    <Modal
      {...props}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onBack}
      aria-label={label}
    >
      {children}
    </Modal>
  );
};
