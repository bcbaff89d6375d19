import type * as phone from "./appFiles";
import { logError } from "./logging";

const fetchFiles = async () => {
  try {
    await navigator.serviceWorker.register("/service-worker.js");
  } catch (error) {
    logError({ functionName: "keepAppFiles", error });
  }
};

export const keepAppFiles: typeof phone.keepAppFiles = () => {
  // The bundler serves no such file, and browsers have none for pages from unsafe addresses.
  if (__DEV__ || !navigator.serviceWorker) return;
  void fetchFiles();
  // Nothing has been kept if the network was lost in between.
  window.addEventListener("online", fetchFiles);
};
