/*
 * A list select filled with the American states, whose list and placeholder callers can't set.
 */
import { useTranslation } from "react-i18next";
import { useResourceBundleAsSortedObject } from "@/i18n/useResourceBundleAsSortedObject";
import { ListSelect, type ListSelectProps } from "@/ui/components/ListSelect";

/**
 * Kept outside the component so that the hook gets the same object on each render.
 */
const americanStates = { namespace: "americanStates" };

export const StateSelect = (props: Omit<ListSelectProps, "searchableContent" | "placeholder">) => {
  const { t } = useTranslation();
  const states = useResourceBundleAsSortedObject(americanStates);
  return (
    <ListSelect {...props} searchableContent={states} placeholder={t("general:please_select")} />
  );
};
