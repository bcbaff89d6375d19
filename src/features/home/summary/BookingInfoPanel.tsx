import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

const createStyles = ({ colors: { border }, spacing }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row", borderWidth: 1, borderColor: border.tertiary },
    cell: { flex: 1, padding: spacing.gapM },
    line: { width: 1, backgroundColor: border.tertiary },
  });

const Fact = ({ name, value }: { name: string; value: string }) => {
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
      <Text
        categoryIOS={TextCategoryIOS.Headline}
        categoryAndroid={TextCategoryAndroid.TitleMedium}
      >
        {value}
      </Text>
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
      <View style={styles.line} />
      <Fact name="dept_date" value={getFormattedDateWithoutTimezone(departure)} />
    </View>
  );
};
