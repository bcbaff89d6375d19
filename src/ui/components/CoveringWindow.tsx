import { type PropsWithChildren, useEffect } from "react";
import { Modal } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { catchBackButton } from "@/services/platform/backButton";

interface CoveringWindowProps {
  /** What a screen reader calls it. */
  label: string;
  /** Called by the back button and by the Escape key. */
  onBack: () => void;
}

/** Lies over the whole app, and keeps touches, keys and screen readers from what lies below. */
export const CoveringWindow = ({
  label,
  onBack,
  children,
}: PropsWithChildren<CoveringWindowProps>) => {
  const newestOnBack = useNewestRef(onBack);

  // The browser's back button doesn't reach the modal.
  useEffect(() => catchBackButton(() => newestOnBack.current()), [newestOnBack]);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      supportedOrientations={["portrait", "landscape"]}
      onRequestClose={onBack}
      aria-label={label}
    >
      {children}
    </Modal>
  );
};
