import { reloadAppAsync } from "expo";
import { logError } from "./logging";

/** Screens, store and script state begin anew, as after a cold start. */
export const restart = (): void => {
  reloadAppAsync().catch((error: unknown) => logError({ functionName: "restart", error }));
};
