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

/**
 * The only link the app knows: skarvo://addBooking?bookingRef=…&lastName=…&deptDate=… False when it can be
 * tried again.
 */
export const handleDynamicLink = async (link: string): Promise<boolean> => {
  await runStep("closeInAppBrowser", closeInAppBrowser);
  const address = parse(link);
  // The rest of a link may tell who the passenger is.
  const loggedLink = address && `${address.protocol}//${address.host}`;
  void logDebugInfo("useDeepLinking: handleDynamicLink", { link: loggedLink });

  if (address?.host !== ADD_BOOKING_HOST) return true;
  const [bookingRef, lastName, deptDate] = ["bookingRef", "lastName", "deptDate"].map((name) =>
    address.searchParams.get(name),
  );
  if (!bookingRef?.trim() || !lastName?.trim() || !deptDate?.trim()) return true;
  return handleDeepLink({ booking: { bookingRef, lastName, deptDate } }, DeepLinkType.ADD_BOOKING);
};
