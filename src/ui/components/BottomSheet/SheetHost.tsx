import { BottomSheetModalProvider } from "@gorhom/bottom-sheet";
import { Fragment, useSyncExternalStore } from "react";
import { handedSheets } from "./handedSheets";

/**
 * Draws the app's sheets over the navigation. It comes after the first screen, together with the
 * libraries for sheets, gestures and animations; a sheet that is asked for earlier opens then.
 */
export const SheetHost = () => {
  const sheets = useSyncExternalStore(handedSheets.subscribe, handedSheets.get);

  return (
    <BottomSheetModalProvider>
      {[...sheets].map(([id, sheet]) => (
        <Fragment key={id}>{sheet}</Fragment>
      ))}
    </BottomSheetModalProvider>
  );
};
