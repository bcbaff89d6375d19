import { useTranslation } from "react-i18next";
import { useLinks } from "@/features/more/shared";
import { isInAppBrowserAvailable, openInAppBrowser } from "@/services/platform/inAppBrowser";
import {
  createDefaultInAppBrowserColors,
  defaultInAppBrowserProps,
  openExternalLink,
} from "@/ui/components/outsideLinks";
import { useTheme } from "@/ui/design-system/theme";

/** Gives the function that opens the airline's page; where it would leave the app, it asks first. */
export const useHazardousGoodsPage = () => {
  const { t } = useTranslation("oci");
  const { hazardousGoods: address } = useLinks();
  const { theme } = useTheme();

  const openInApp = async (): Promise<boolean> => {
    try {
      if (!(await isInAppBrowserAvailable())) return false;
      await openInAppBrowser(address, {
        ...defaultInAppBrowserProps,
        ...createDefaultInAppBrowserColors(theme),
      });
      return true;
    } catch {
      return false;
    }
  };

  return async (): Promise<void> => {
    if (await openInApp()) return;
    openExternalLink(
      t("dangerous_and_prohibited_goods.hazardous_goods_external_link_text"),
      address,
    );
  };
};
