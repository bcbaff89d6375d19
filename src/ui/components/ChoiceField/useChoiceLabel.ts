import { useTranslation } from "react-i18next";
import { addSymbolsBetween } from "@/common/texts";
import { isBrowser } from "@/services/platform/platform";

interface ChoiceTexts {
  label?: string;
  value?: string;
  hint?: string;
  error?: string;
}

/**
 * What a screen reader says for a frame that opens a chooser. The phone reads nothing else of the frame;
 * the browser has hint and error as the field's description.
 */
export const useChoiceLabel = ({ label = "", value, hint, error }: ChoiceTexts) => {
  const { t } = useTranslation();
  const name = t("accessibility:inputHolder.label", { text: label });
  return addSymbolsBetween([name, value, ...(isBrowser ? [] : [hint, error])], ", ");
};
