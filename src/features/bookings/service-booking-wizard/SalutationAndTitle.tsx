/*
 * Offers the salutation and the academic title of a passenger as two pickers. Both values live in
 * the parent's form, and a choice is reported as a set of changes to it.
 */
import { useTranslation } from "react-i18next";
import type { FormValues } from "@/common/forms";
import { PickerSelect } from "@/ui/components/PickerSelect";
import type { PaxForm } from "./paxSchema";

interface SalutationAndTitleProps {
  fields: PaxForm;
  onChange: (changes: FormValues<PaxForm>) => void;
}

/**
 * The values must stay within the salutations that paxSchema accepts, or the form is refused.
 */
const salutations = [
  { label: "salutations:MR", value: "MR" },
  { label: "salutations:MRS", value: "MRS" },
  { label: "general:CHD", value: "CHD" },
  { label: "general:INF", value: "INF" },
];

/**
 * These values go into the form as they stand; only the labels are translated.
 */
const titles = [
  { label: "", value: "" },
  { label: "general:titles_DR", value: "Dr." },
  { label: "general:titles_PROF", value: "Prof." },
  { label: "general:titles_PROF_DR", value: "Prof. Dr." },
];

export const SalutationAndTitle = ({ fields, onChange }: SalutationAndTitleProps) => {
  const { t } = useTranslation();
  // An empty label is passed through, not looked up as a translation key.
  const translateLabels = (items: typeof titles) =>
    items.map(({ label, value }) => ({ label: label && t(label), value }));
  const { salutation, title } = fields;

  return (
    <>
      <PickerSelect
        label={t("general:salutation")}
        items={translateLabels(salutations)}
        value={salutation.value}
        onValueChange={(value) => {
          // The gender has no input of its own, yet paxSchema demands it, so it must change
          // together with the salutation.
          if (value) onChange({ salutation: value, gender: value === "MR" ? "MALE" : "FEMALE" });
        }}
        error={salutation.error && t(`general:${salutation.error}`)}
        identityTag="general:salutation"
        testID="salutation"
      />
      <PickerSelect
        label={t("general:academic_title")}
        items={translateLabels(titles)}
        value={title.value}
        onValueChange={(value) => {
          // Only null is ignored. A truthiness test as for the salutation would also drop an empty
          // string, which is a valid title.
          if (value !== null) onChange({ title: value });
        }}
        identityTag="general:academic_title"
        testID="title"
      />
    </>
  );
};
