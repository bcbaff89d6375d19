import { type PropsWithChildren, useEffect } from "react";
import { Modal } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { catchBackButton } from "@/services/platform/backButton";

interface CoveringWindowProps {
  /** What a screen reader calls it in the browser. */
  label?: string;
  /** Called by the back button, by the Escape key and by the screen reader's gesture for leaving. */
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
    // biome-ignore lint/correctness/noRestrictedElements: only iOS has that limit, and a file of its own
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
