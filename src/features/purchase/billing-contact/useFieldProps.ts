/*
 * Builds the props that a section's fields share: describe gives the label, the tag and the test
 * id, and describeText adds the text preset and the return key. With a next field, the return key
 * moves the focus there through the form's setFocus.
 */
import { useTranslation } from "react-i18next";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { textCategoryPresets } from "@/ui/design-system/typography";
import type { BillingContactFormData } from "./billingContactSchema";
import type { BillingContactForm } from "./useBillingContactForm";

/** What the fields of a section have alike. */
export const useFieldProps = ({ setFocus }: BillingContactForm, sectionID: string) => {
  const { t } = useTranslation();

  const describe = (
    text:
      | "additionalAddress"
      | "city"
      | "company"
      | "country"
      | "email"
      | "firstAndMiddleName"
      | "lastName"
      | "phone"
      | "state"
      | "street"
      | "zip",
    part: string,
  ) => ({
    label: t(`translationBundle:addBillingContact:${text}`),
    identityTag: `translationBundle:addBillingContact:${text}`,
    testID: generateTestID([sectionID, part]),
  });

  return {
    describe,
    /** For a text field whose return key leads to the next one. */
    describeText: (
      text: Parameters<typeof describe>[0],
      part: string,
      next?: keyof BillingContactFormData,
    ) => ({
      ...describe(text, part),
      ...textCategoryPresets.TextInput,
      returnKeyType: "next" as const,
      ...(next && {
        submitBehavior: "submit" as const,
        // With "submit" the field doesn't blur by itself, so the keyboard can stay open while the
        // focus moves. The next field must be registered with something that can take the focus.
        onSubmitEditing: () => setFocus(next),
      }),
    }),
  };
};
