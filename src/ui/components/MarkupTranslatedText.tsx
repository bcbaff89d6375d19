import { Trans, useTranslation } from "react-i18next";
import { BoldText } from "./BoldText";
import { Text, type TextProps } from "./Text";

interface MarkupTranslatedTextProps {
  i18nKey: string;
  values?: Record<string, unknown>;
  textProps?: TextProps;
  /** Properties of the runs that the translation marks with "<Bold>". */
  boldCategory?: TextProps;
}

export const MarkupTranslatedText = ({
  i18nKey,
  values,
  textProps,
  boldCategory,
}: MarkupTranslatedTextProps) => {
  const { t } = useTranslation();

  return (
    <Text {...textProps}>
      <Trans
        t={t}
        i18nKey={i18nKey}
        values={values}
        // Shown only for a key without a text, where Trans would keep the key's namespace.
        defaults={t(i18nKey)}
        components={{ Bold: <BoldText {...boldCategory} /> }}
        shouldUnescape
      />
    </Text>
  );
};
