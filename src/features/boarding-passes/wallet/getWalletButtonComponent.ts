/*
 * Picks the badge by platform once, when the module loads, and by language on each call.
 */
import { getCurrentLanguage, getTextLanguage } from "@/i18n/languages";
import { selectByPlatform } from "@/services/platform/platform";
import AppleWalletDe from "@/ui/illustrations/AppleWalletDe";
import AppleWalletEn from "@/ui/illustrations/AppleWalletEn";
import GoogleWalletDe from "@/ui/illustrations/GoogleWalletDe";
import GoogleWalletEn from "@/ui/illustrations/GoogleWalletEn";

/**
 * Both platforms need an entry for every language getTextLanguage can give, or the lookup finds no
 * component.
 */
const badges = selectByPlatform({
  ios: { de: AppleWalletDe, en: AppleWalletEn },
  android: { de: GoogleWalletDe, en: GoogleWalletEn },
});

/** The wallet's badge in the active language. */
export const getWalletButtonComponent = () => badges[getTextLanguage(getCurrentLanguage())];
