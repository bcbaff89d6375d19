import { HeaderBackButton, type HeaderBackButtonProps } from "@react-navigation/elements";
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { useTranslation } from "react-i18next";
import { isBrowser } from "@/services/platform/platform";
import { headerButtonArea } from "./headerButtonArea";

const TranslatedBackButton = (props: HeaderBackButtonProps) => {
  const { t } = useTranslation();
  return (
    <HeaderBackButton {...props} accessibilityLabel={t("general:back")} style={headerButtonArea} />
  );
};

/** Phones name the back button of a header in their own language; in the browser it would be English. */
export const translatedBackButton: NativeStackNavigationOptions = isBrowser
  ? { headerLeft: (props) => (props.canGoBack ? <TranslatedBackButton {...props} /> : null) }
  : {};
