/*
 * Lays out a page from the texts and pictures in its route parameters: gallery on top, headlines
 * below, then a list of points and a button to the details page. Nothing about a certain aircraft
 * is fixed here, so another one needs only other parameters.
 */
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { type ModalScreen, StackScreen } from "@/navigation/routeNames";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { Icon } from "@/ui/components/Icon";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { CabinGallery } from "./CabinGallery";

interface NewPlaneModalProps {
  route: AppRoute<typeof ModalScreen.NewPlane>;
}

/**
 * The button keeps gapS plus the bottom inset free below it, or gapS twice where there is no
 * inset: with a gapS of 8, an inset of 34 gives 42, and none gives 16.
 */
const createStyles = ({ spacing: { gapS }, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    // Small screens need the height for the list.
    page: { paddingVertical: 0 },
    infos: { flex: 1 },
    info: { flexDirection: "row", alignItems: "center", gap: 6 },
    text: { flex: 1 },
    button: { marginTop: gapS, marginBottom: gapS + (safeAreaInsets.bottom || gapS) },
  });

/** Presents any new aircraft: its texts and pictures come with the route. */
export const NewPlaneModal = ({ route: { params } }: NewPlaneModalProps) => {
  // The parameters hold bare keys; the "general:" namespace is put in front of each one below.
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { navigate } = useAppNavigation();

  // Only the list scrolls: it takes the height left over, so the button stays in view however many
  // points there are. Each point's text key is also its React key, so infos must not hold the same
  // one twice.
  return (
    <Container style={styles.page}>
      <CabinGallery images={params.images} />
      <Spacer />
      <Text accessibilityRole="header" {...textLooks.pageTitle}>
        {t(`general:${params.headline}`)}
      </Text>
      <Spacer size="gapXs" />
      <Text {...textLooks.heading}>{t(`general:${params.subHeadline}`)}</Text>
      <Spacer />
      <Separator />
      <Spacer size="gapS" />
      <Text {...textLooks.heading}>{t(`general:${params.preInfo}`)}</Text>
      <ScrollView style={styles.infos}>
        <Spacer size="gapS" />
        {params.infos.map((info) => (
          <View key={info}>
            <View style={styles.info}>
              <Icon name="Tick2" size={16} />
              <Text style={styles.text}>{t(`general:${info}`)}</Text>
            </View>
            <Spacer />
          </View>
        ))}
      </ScrollView>
      <ButtonWithClickLogging
        type="primary"
        label={t(`general:${params.button}`)}
        onPress={() => navigate(StackScreen.NewPlaneDetails)}
        style={styles.button}
      />
    </Container>
  );
};
