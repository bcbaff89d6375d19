/*
 * Shows the trip type and the chosen days next to a button that clears them and, if the caller
 * passes a handler for it, a button that starts the search. It keeps no state: the date screen
 * hands in the days and both handlers and redraws it when the store changes.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { getFormattedDateOnly } from "@/common/dates";
import { addSymbolsBetween } from "@/common/texts";
import type { JourneyType } from "@/services/backend/master-data/enumerations";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";

interface ChosenDatesProps {
  journeyType: JourneyType;
  /**
   * A day without a time, or null while it isn't chosen.
   */
  outboundDate: string | null;
  inboundDate: string | null;
  /**
   * The caller does the emptying. Once the outbound day is gone, the date screen stops showing
   * this component.
   */
  onClear: () => void;
  /** Left out while the way back is missing. */
  onSearch?: () => void;
}

/**
 * The summary takes the width that the clear button leaves, which pushes the button to the end of
 * the row.
 */
const createStyles = ({ colors: { content }, spacing }: StyleContext) =>
  StyleSheet.create({
    area: { gap: spacing.gapM, backgroundColor: content.inversePrimary },
    row: { flexDirection: "row", alignItems: "center", gap: spacing.gapL },
    summary: { flex: 1 },
    clear: { paddingHorizontal: 0 },
  });

/**
 * Keeps the test IDs of this area under one common prefix.
 */
const getID = (part: string) => generateTestID(["flight_search_date", part]);

/** What the bottom of the date screen shows as soon as a day is chosen: here it is taken back. */
export const ChosenDates = ({
  journeyType,
  outboundDate,
  inboundDate,
  onClear,
  onSearch,
}: ChosenDatesProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Outbound comes first, then inbound. The formatter is given undefined rather than null for a
  // day that isn't chosen.
  const dates = [outboundDate, inboundDate].map((date) => getFormattedDateOnly(date ?? undefined));

  return (
    <View style={styles.area}>
      <View style={styles.row}>
        <View style={styles.summary}>
          <Text status="secondary">{t(`general:journey_type_${journeyType}`)}</Text>
          <Text {...textLooks.strong} testID={getID("chosen_dates")}>
            {addSymbolsBetween(dates, " - ")}
          </Text>
        </View>
        <Button
          type="ghost"
          size="small"
          label={t("general:clear")}
          onPress={onClear}
          style={styles.clear}
          testID={getID("clear")}
        />
      </View>
      {onSearch && (
        <Button
          type="primary"
          label={t("general:search_flights")}
          onPress={onSearch}
          identityTag="search_flights"
          testID={getID("search_flights")}
        />
      )}
    </View>
  );
};
