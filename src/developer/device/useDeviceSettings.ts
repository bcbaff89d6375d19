/*
 * Gathers the tracking choice, agency, country and push identifiers of the device for display. The
 * two identifiers arrive after mounting through an effect, and the rest is read during render. The
 * returned copy function confirms with a banner.
 */
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { getAgencyId } from "@/features/flight-search/shared";
import { getPushToken } from "@/features/inbox/shared";
import { copyText } from "@/services/platform/clipboard";
import { getCountryCode } from "@/services/platform/deviceLocale";
import { logger } from "@/services/platform/logging";
import { marketingPush } from "@/services/platform/marketingPush";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { runAction } from "../runAction";

/** What the app and its push services know of this device, and a way to copy it. */
export const useDeviceSettings = () => {
  const { t } = useTranslation("developer");
  const dispatch = useAppDispatch();
  const allowTracking = useAppSelector(({ system }) => system.allowTracking);
  // Empty means not fetched yet, not available or failed; the screen cannot tell these apart.
  const [sfmcDeviceId, setSfmcDeviceId] = useState("");
  const [firebaseToken, setFirebaseToken] = useState("");

  useEffect(() => {
    const fetchIdentifiers = async () => {
      try {
        // The two requests run one after the other. If the first throws, the token is not asked
        // for and both stay empty; if the second throws, the device id is kept.
        setSfmcDeviceId((await marketingPush.getDeviceId()) || "");
        setFirebaseToken((await getPushToken()) || "");
      } catch (error) {
        logger.error("Error fetching device identifiers: ", error);
      }
    };
    void fetchIdentifiers();
  }, []);

  const copyToClipboard = (idKey: string, value: string | undefined) => {
    // Nothing to copy means no banner either.
    if (!value) return;
    void runAction("copyToClipboard", async () => {
      await copyText(value);
      // The id is itself a translation key, and its text is put into the message.
      const message = t("copyWithId", { id: t(idKey) });
      dispatch(uiSlice.actions.queueBannerNotification({ message }));
    });
  };

  return {
    allowTracking,
    sfmcDeviceId,
    firebaseToken,
    agencyId: getAgencyId(),
    country: getCountryCode(),
    copyToClipboard,
  };
};
