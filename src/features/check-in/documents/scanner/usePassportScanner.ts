/*
 * Decides when the scanner's camera runs and reports how the scan ended. Permission is requested
 * once on mounting, and isOn follows from the answer, the screen's focus and the app's state. A
 * read passport and an unavailable camera both go through endWith, so whichever comes first is the
 * only one reported.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState, useSyncExternalStore } from "react";
import { getAppState, subscribeToAppState } from "@/services/platform/appState";
import type { ScannedPassport } from "@/services/platform/passportCamera";
import { requestCameraPermission } from "@/services/platform/permissions";

interface ScannerHandlers {
  onDidCaptureId: (passport: ScannedPassport) => void;
  onUnavailable: () => void;
}

/** The camera is on only while its picture is seen, and until a passport has been read. */
export const usePassportScanner = ({ onDidCaptureId, onUnavailable }: ScannerHandlers) => {
  const isFocused = useIsFocused();
  const isInForeground = useSyncExternalStore(subscribeToAppState, getAppState) === "active";
  const [isAllowed, setIsAllowed] = useState(false);
  // A ref and not state, because a second read can come before the next render.
  const hasEnded = useRef(false);

  const endWith = (tell: () => void) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    tell();
  };
  const refuse = () => endWith(onUnavailable);
  // The permission effect keeps the first render's closures; through this ref it reaches the
  // current handler.
  const latestRefuse = useRef(refuse);

  useEffect(() => {
    latestRefuse.current = refuse;
  });

  useEffect(() => {
    // An answer that comes after unmounting is dropped.
    let isLeft = false;
    void requestCameraPermission().then((isGranted) => {
      if (isLeft) return;
      if (isGranted) setIsAllowed(true);
      else latestRefuse.current();
    });
    return () => {
      isLeft = true;
    };
  }, []);

  return {
    isOn: isAllowed && isFocused && isInForeground,
    onRead: (passport: ScannedPassport) => endWith(() => onDidCaptureId(passport)),
    onUnavailable: refuse,
  };
};
