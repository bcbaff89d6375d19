import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { Icon } from "@/ui/components/Icon";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { ElementID, generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { getStopsText, getTotalDuration } from "../flight-card/flightTexts";

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    header: { alignItems: "center", gap: spacing.gapXs },
    route: { flexDirection: "row", alignItems: "center", gap: spacing.gapS },
    separator: { marginTop: spacing.gapM },
  });

const large = {
  categoryIOS: TextCategoryIOS.Title2,
  categoryAndroid: TextCategoryAndroid.TitleLarge,
};
const getPartID = (...parts: string[]) =>
  generateTestID([TestIDContext.flightCardDetailsWidget, ...parts]);

export const FlightDetailHeader = ({ flight }: { flight: FlightVacancy }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const duration = getTotalDuration(flight);

  return (
    <View style={styles.header} testID={getPartID(ElementID.header)}>
      <View
        accessible
        role="heading"
        aria-label={`${flight.originId} – ${flight.destinationId}`}
        style={styles.route}
        testID={getPartID(ElementID.header, ElementID.route)}
      >
        <Text {...large}>{flight.originId}</Text>
        <Icon name="ArrowsSwapHorizontalOutline" size={24} testID={getPartID(ElementID.icon)} />
        <Text {...large}>{flight.destinationId}</Text>
      </View>
      <Text center status="secondary" testID={getPartID(ElementID.header, ElementID.subline)}>
        {[duration, getStopsText(flight.stops, t)].filter(Boolean).join(" · ")}
      </Text>
      <Separator style={styles.separator} />
    </View>
  );
};
