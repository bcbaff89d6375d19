import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { useTheme } from "@/ui/design-system/theme";
import { Tokens } from "@/ui/design-system/tokens";
import { FlightPathIndicator } from "../card/FlightPathIndicator";
import { useAirportCities } from "../card/useAirportCities";

interface BoardingPassSegmentItemProps {
  departureAirportCode?: string | null;
  arrivalAirportCode?: string | null;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Tokens.spacing.gapM, flexShrink: 1 },
  airports: { flexShrink: 1 },
});

/** From where to where a flight goes. */
export const BoardingPassSegmentItem = ({
  departureAirportCode,
  arrivalAirportCode,
}: BoardingPassSegmentItemProps) => {
  const { t } = useTranslation();
  const getCity = useAirportCities();
  const { border } = useTheme().theme.colors;
  const describe = (code: string | null | undefined) =>
    code ? `${getCity(code)} (${code})` : t("general:number_not_available");

  return (
    <View style={styles.row}>
      <FlightPathIndicator vertical color={border.primary} />
      <View style={styles.airports}>
        <Text numberOfLines={1}>{describe(departureAirportCode)}</Text>
        <Text numberOfLines={1}>{describe(arrivalAirportCode)}</Text>
      </View>
    </View>
  );
};
