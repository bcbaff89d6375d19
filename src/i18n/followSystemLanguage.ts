import { i18n } from "./i18n";
import { getPreferredLanguage, isVersion13OrAbove } from "./preferredLanguage";

/** Takes over what the user has chosen for the app in the system's settings; Android lets it run on. */
export const followSystemLanguage = async () => {
  if (isVersion13OrAbove()) await i18n.changeLanguage(getPreferredLanguage());
};
