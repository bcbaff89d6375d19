/*
 * Puts into the store whether a screen reader is on; if asking fails, runStep logs it and the
 * state stays.
 */
import { isScreenReaderEnabled } from "@/services/platform/screenReader";
import { store } from "@/state/store";
import { systemSlice } from "@/state/system/systemSlice";
import { runStep } from "./runStep";

export const readScreenReaderState = () =>
  runStep("readScreenReaderState", async () => {
    store.dispatch(systemSlice.actions.setIsScreenReaderEnabled(await isScreenReaderEnabled()));
  });
