import { updatesByLoadingAnew } from "@/services/platform/platform";
import { restart } from "@/services/platform/restart";
import { openAppStore } from "./openAppStore";

/** Brings the newest version, or leads to it. */
export const updateApp = () => (updatesByLoadingAnew ? restart() : openAppStore());
