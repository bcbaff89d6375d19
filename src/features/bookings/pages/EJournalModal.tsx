/*
 * Shows a short text and a button that opens the eJournal address outside this page. The address
 * is worked out from the booking code, last name and departure date in the route, and whether
 * there is one decides if the button can be pressed.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { getEJournalUrl } from "@/features/more/shared";
import type { ModalScreen } from "@/navigation/routeNames";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { openLink } from "@/ui/components/outsideLinks";
import { Text } from "@/ui/components/Text";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import type { AppRoute } from "@/ui/navigation/RouteParams";

interface EJournalModalProps {
  route: AppRoute<typeof ModalScreen.EJournal>;
}

/** Explains the newspapers and magazines around a flight, and leads to them. */
export const EJournalModal = ({ route }: EJournalModalProps) => {
  const { t } = useTranslation();
  const pageStyles = useThemeAwareObject(createFormPageStyles);
  const { bookingRef, lastName, departureDate } = route.params;
  // Depends on the three values rather than on the params object, so a new object with the same
  // content doesn't build the address again.
  const url = useMemo(
    () => getEJournalUrl({ bookingRef, lastName, departureDate }),
    [bookingRef, lastName, departureDate],
  );

  // Without an address the texts still show, but the button is disabled, so openLink isn't called
  // with an empty one.
  return (
    <Container style={pageStyles.page}>
      <ScrollView contentContainerStyle={pageStyles.content}>
        <Text accessibilityRole="header" {...textLooks.largeTitle} spacing="gapS">
          {t("general:eJournal_title")}
        </Text>
        <Text spacing="gapL">{t("general:eJournal_body")}</Text>
        <ButtonWithClickLogging
          type="primary"
          label={t("general:eJournal_cta")}
          identityTag="eJournal_cta"
          disabled={!url}
          onPress={() => openLink({ url })}
        />
      </ScrollView>
    </Container>
  );
};
