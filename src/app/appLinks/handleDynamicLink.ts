import { closeInAppBrowser } from "@/services/platform/inAppBrowser";
import { logDebugInfo } from "@/services/platform/logging";
import { runStep } from "../runStep";
import { DeepLinkType, handleDeepLink } from "./handleDeepLink";

const ADD_BOOKING_HOST = "addBooking";

const parse = (link: string) => {
  try {
    return new URL(link);
  } catch {
    return undefined;
  }
};

/** The only link the app knows: skarvo://addBooking?bookingRef=…&lastName=…&deptDate=… */
export const handleDynamicLink = async (link: string): Promise<void> => {
  await runStep("closeInAppBrowser", closeInAppBrowser);
  void logDebugInfo("useDeepLinking: handleDynamicLink", { link });

  const address = parse(link);
  if (address?.host !== ADD_BOOKING_HOST) return;
  const [bookingRef, lastName, deptDate] = ["bookingRef", "lastName", "deptDate"].map((name) =>
    address.searchParams.get(name),
  );
  if (!bookingRef || !lastName || !deptDate) return;
  await handleDeepLink({ booking: { bookingRef, lastName, deptDate } }, DeepLinkType.ADD_BOOKING);
};
