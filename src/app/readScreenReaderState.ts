import { logError } from "@/services/platform/logging";
import { isScreenReaderEnabled } from "@/services/platform/screenReader";
import { store } from "@/state/store";
import { systemSlice } from "@/state/system/systemSlice";

export const readScreenReaderState = async () => {
  try {
    store.dispatch(systemSlice.actions.setIsScreenReaderEnabled(await isScreenReaderEnabled()));
  } catch (error) {
    logError({ functionName: "readScreenReaderState", error });
  }
};
