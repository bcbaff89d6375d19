import { useAppSelector } from "@/state/hooks";
import { LoadingWindow } from "./LoadingWindow";

/** Covers the app while something is loaded that the passenger has to wait for. */
export const LoadingSpinnerOverlay = () => {
  const { visible, text, isCancelable } = useAppSelector(({ ui }) => ui.loadingPopUp);
  return visible ? <LoadingWindow text={text} isCancelable={isCancelable} /> : null;
};
