import { appShouldTrackUser, hasTrackingEnabled } from "@/services/platform/consent";
import { createAppAsyncThunk } from "../createAppAsyncThunk";
import { checkTariffs } from "./checkTariffs";
import { loadAllTranslations } from "./loadAllTranslations";

export const asyncSystemActions = {
  loadAllTranslations,
  checkTariffs,
  /** Decides anew whether the user may be tracked. */
  checkShouldTrackUser: createAppAsyncThunk("system/track", appShouldTrackUser),
  /** Can only withdraw tracking, never turn it on. */
  checkIfAttEnabled: createAppAsyncThunk("system/checkIfAttEnabled", hasTrackingEnabled),
};
