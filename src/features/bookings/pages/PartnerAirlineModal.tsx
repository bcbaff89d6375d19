/*
 * Shows a scrollable page of explanations made from one translated text, which is cut at its blank
 * lines into paragraphs. A paragraph's position alone decides how it appears: headings and texts
 * alternate, and the last place becomes a link row. A translation with a paragraph more or less
 * therefore shifts the roles of those after it.
 */
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { openOutsidePage, useLinks } from "@/features/more/shared";
import { Container } from "@/ui/components/Container";
import { Text } from "@/ui/components/Text";
import { TextLinkRow } from "@/ui/components/TextLinkRow";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";

/**
 * Five headings, five texts and the link's place make 11 paragraphs; the addition makes 12.
 */
const LENGTH_WITH_ADDITION = 12;

/** Headings and their texts in turn, then the place of the link. A longer text has an addition second. */
const splitText = (text: string) => {
  const paragraphs = text.split("\n\n");
  return paragraphs.length === LENGTH_WITH_ADDITION
    ? paragraphs.filter((_, index) => index !== 1)
    : paragraphs;
};

/** Explains what it means to fly with another airline. */
export const PartnerAirlineModal = () => {
  const { t } = useTranslation();
  const pageStyles = useThemeAwareObject(createFormPageStyles);
  const { partnerAirlines } = useLinks();
  const paragraphs = splitText(t("general:partner_airline_modal"));

  return (
    <Container style={pageStyles.page}>
      <ScrollView contentContainerStyle={pageStyles.content}>
        {paragraphs.map((paragraph, index) => {
          const key = `partner-airline-link-index-${index}`;
          // Has to come before the even-or-odd choice: with 11 paragraphs the last index is 10,
          // which would otherwise become a heading. The paragraph itself isn't shown, as the
          // address from `useLinks` is the label.
          if (index === paragraphs.length - 1) {
            return (
              <TextLinkRow
                key={key}
                label={partnerAirlines}
                onPress={() => openOutsidePage(partnerAirlines)}
              />
            );
          }
          return index % 2 === 0 ? (
            <Text key={key} accessibilityRole="header" {...textLooks.heading}>
              {paragraph}
            </Text>
          ) : (
            <Text key={key} spacing="gapXl">
              {paragraph}
            </Text>
          );
        })}
      </ScrollView>
    </Container>
  );
};
