/*
 * Shows the booking reference and the departure date in two bordered cells, each with a translated
 * caption above its value. The panel only displays: it takes no presses, and the card around it
 * decides what a tap does.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";

/**
 * Two cells of at least 45% fit side by side, and flexGrow shares out the remaining 10%. The row's
 * padding of 1 makes up for the negative margins of the cells at its edge.
 */
const createStyles = ({ colors: { border }, spacing }: StyleContext) =>
  StyleSheet.create({
    // The cells lie on each other's borders, also below each other where larger text takes that.
    row: { flexDirection: "row", flexWrap: "wrap", paddingTop: 1, paddingLeft: 1 },
    cell: {
      flexGrow: 1,
      minWidth: "45%",
      marginTop: -1,
      marginLeft: -1,
      padding: spacing.gapM,
      borderWidth: 1,
      borderColor: border.tertiary,
    },
  });

/**
 * The name is also the last part of the text key, so a further fact needs a text of that name
 * under general.
 */
const Fact = ({ name, value }: { name: "booking_ref" | "dept_date"; value: string }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={styles.cell}>
      <Text
        categoryIOS={TextCategoryIOS.Caption1Bold}
        categoryAndroid={TextCategoryAndroid.LabelMedium}
      >
        {t(`general:${name}`)}
      </Text>
      <Text {...textLooks.heading}>{value}</Text>
    </View>
  );
};

interface BookingInfoPanelProps {
  bookingRef: string;
  departure: string;
}

export const BookingInfoPanel = ({ bookingRef, departure }: BookingInfoPanelProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={styles.row}>
      <Fact name="booking_ref" value={bookingRef} />
      <Fact name="dept_date" value={getFormattedDateWithoutTimezone(departure)} />
    </View>
  );
};
