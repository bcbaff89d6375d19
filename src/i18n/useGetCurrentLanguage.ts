import { useTranslation } from "react-i18next";
import { toAcceptedLanguage } from "./languages";

/** The active language; draws the caller again when it changes. */
export const useGetCurrentLanguage = () => toAcceptedLanguage(useTranslation().i18n.language);
