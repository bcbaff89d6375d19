import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/state/hooks";
import { selectPreferredCurrency } from "@/state/system/selectors";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { FlightPosition } from "../FlightPosition";
import { useLogTap } from "../useLogTap";

interface ResultListHeaderProps {
  flightPosition: FlightPosition;
  onCurrencyPress: () => void;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row", alignItems: "center", gap: spacing.gapM },
    title: { flex: 1 },
  });

/** Above the flights; the currency is chosen once, for both legs. */
export const ResultListHeader = ({ flightPosition, onCurrencyPress }: ResultListHeaderProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const logTap = useLogTap();
  const { id: currencyId } = useAppSelector(selectPreferredCurrency);
  const isOutbound = flightPosition === FlightPosition.outbound;

  const openCurrencies = () => {
    logTap("currency_icon");
    onCurrencyPress();
  };

  return (
    <View style={styles.row}>
      <Text
        role="heading"
        {...textLooks.heading}
        style={styles.title}
        testID={generateTestID("flight_result_page_title")}
      >
        {t(`general:search_result_subheadline_${isOutbound ? "outbound" : "inbound"}`)}
      </Text>
      {isOutbound && (
        <Button
          size="xs"
          label={currencyId}
          rightIcon="ArrowFilledSmallBottom"
          onPress={openCurrencies}
          testID={generateTestID("flight_result_page_currency_select")}
        />
      )}
    </View>
  );
};
