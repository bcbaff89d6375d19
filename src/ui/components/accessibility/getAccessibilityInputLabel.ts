import type { TFunction } from "i18next";
import { addSymbolsBetween } from "@/common/texts";
import { i18n } from "@/i18n/i18n";

/** `label` and `extra` are keys or ready texts. */
export const getAccessibilityInputLabel = (
  translate: TFunction | undefined,
  label: string,
  extra?: string,
) => {
  const t = translate ?? i18n.t;
  return addSymbolsBetween([t(label), t("accessibility:input"), extra && t(extra)], ", ");
};
