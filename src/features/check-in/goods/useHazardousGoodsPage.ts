import { useTranslation } from "react-i18next";
import { useLinks } from "@/features/more/shared";
import { openExternalLink, useOpenInAppBrowser } from "@/ui/components/outsideLinks";

/** Gives the function that opens the airline's page; where it would leave the app, it asks first. */
export const useHazardousGoodsPage = () => {
  const { t } = useTranslation("oci");
  const { hazardousGoods: address } = useLinks();
  const openInApp = useOpenInAppBrowser();

  return async (): Promise<void> => {
    if (await openInApp(address)) return;
    openExternalLink(
      t("dangerous_and_prohibited_goods.hazardous_goods_external_link_text"),
      address,
    );
  };
};
