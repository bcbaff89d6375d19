/*
 * Registers the scanner as a route whose screen comes through a dynamic import, and declares what
 * it and its confirmation are given. The confirmation takes the scanner's own parameters plus the
 * passport, so the ids travel on unchanged.
 */
import { StackScreen } from "@/navigation/routeNames";
import type { ScannedPassport } from "@/services/platform/passportCamera";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

interface ScanParams {
  deliveryId: string;
  paxId: string;
  /** Whether the scan was asked for on the confirmation of an earlier one. */
  fromRescan?: boolean;
}

declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [StackScreen.PassportScanScreen]: ScanParams;
    [StackScreen.PassportScanConfirmation]: ScanParams & { scannedPassport: ScannedPassport };
  }
}

export const passportScanRoute: RouteEntry = {
  name: StackScreen.PassportScanScreen,
  component: lazyScreen("PassportScanScreen", () => import("./PassportScanScreen")),
};
