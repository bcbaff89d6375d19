import { useCallback, useEffect, useState } from "react";
import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { appShouldTrackUser } from "@/services/platform/consent";
import { logError } from "@/services/platform/logging";
import { getCartDeeplink } from "./getCartDeeplink";
import { useHandOverCart } from "./useHandOverCart";

interface BookingPage {
  uri: string;
  injectedScript: string;
}

const askForTracking = () =>
  appShouldTrackUser().catch((error) => {
    logError({ functionName: "useBookingPage>appShouldTrackUser", error });
    return false;
  });

const COOKIE_SECONDS = 365 * 24 * 60 * 60;

/** Tells the booking pages about the consent and gives them a way to report the booking. */
const createBookingPageScript = (mayTrack: boolean): string => `
document.cookie = "vmxcc=${mayTrack ? 7 : 0}; max-age=${COOKIE_SECONDS}; path=/";
window.returnBookingData = function (data) { window.ReactNativeWebView.postMessage(data); };`;

/** The booking pages for a cart. Once found they stay until a retry, whatever becomes of cart and consent. */
export const useBookingPage = (cartId: string) => {
  const [page, setPage] = useState<BookingPage>();
  const [hasFailed, setHasFailed] = useState(false);
  const [firstCartId] = useState(cartId);
  const handOverCart = useHandOverCart();

  const load = useCallback(async () => {
    try {
      const [mayTrack, uri] = await Promise.all([askForTracking(), getCartDeeplink(firstCartId)]);
      setPage({ uri, injectedScript: createBookingPageScript(mayTrack) });
    } catch (error) {
      logError({ functionName: "useBookingPage>getCartDeeplink", error });
      setHasFailed(true);
    }
  }, [firstCartId]);

  useEffect(() => {
    void load();
  }, [load]);

  useEffect(() => {
    if (page && firstCartId) handOverCart(firstCartId);
  }, [page, firstCartId, handOverCart]);

  const giveUp = () => setHasFailed(true);

  const retry = async () => {
    setPage(undefined);
    setHasFailed(false);
    // The address comes with the configuration.
    await fetchRemoteConfigValues();
    await load();
  };

  return { page, hasFailed, giveUp, retry };
};
