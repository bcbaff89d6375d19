import { getTextLanguage, SimplifiedLanguageCodes } from "@/i18n/languages";
import { useGetCurrentLanguage } from "@/i18n/useGetCurrentLanguage";
import { StackScreen } from "@/navigation/routeNames";
import { RouteList } from "./RouteList";

const pages = [
  { name: StackScreen.Privacy },
  { name: StackScreen.Terms },
  { name: StackScreen.APPR, isEnglishOnly: true },
  { name: StackScreen.Imprint },
  { name: StackScreen.USAFees },
  { name: StackScreen.USASecure },
  { name: StackScreen.Fees, isEnglishOnly: true },
  { name: StackScreen.USACustomerCommitment, isEnglishOnly: true },
  { name: StackScreen.USATarmac, isEnglishOnly: true },
];

export const LegalScreen = () => {
  const isEnglish = getTextLanguage(useGetCurrentLanguage()) === SimplifiedLanguageCodes.en;
  return <RouteList routes={pages.filter((page) => isEnglish || !page.isEnglishOnly)} />;
};
