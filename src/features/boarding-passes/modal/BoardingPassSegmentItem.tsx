/*
 * Draws one flight as two lines, origin above destination, beside a vertical path. With `hasTwin`
 * a second column adds flight number and day, since the airports alone then fit more than one
 * flight.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { useTheme } from "@/ui/design-system/theme";
import { Tokens } from "@/ui/design-system/tokens";
import type { PassData } from "../BoardingPassStorePassenger";
import { FlightPathIndicator } from "../card/FlightPathIndicator";
import { useAirportCities } from "../card/useAirportCities";
import { formatPassDate } from "../selection/readPassDate";

interface BoardingPassSegmentItemProps {
  pass: PassData;
  /** Another flight goes between the same airports. */
  hasTwin: boolean;
}

/**
 * Only the airports may shrink: a long city name is cut to its one line, and the flight column
 * keeps its width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Tokens.spacing.gapM,
    flexGrow: 1,
    flexShrink: 1,
  },
  airports: { flexGrow: 1, flexShrink: 1 },
  flight: { alignItems: "flex-end" },
});

/** From where to where a flight goes, and which one it is where that doesn't tell. */
export const BoardingPassSegmentItem = ({ pass, hasTwin }: BoardingPassSegmentItemProps) => {
  const { t } = useTranslation();
  const getCity = useAirportCities();
  const { border } = useTheme().theme.colors;
  // City and code, so that OSL with the city Oslo reads "Oslo (OSL)". A null, undefined or empty
  // code gives the translated fallback and never reaches `getCity`.
  const describe = (code: string | null | undefined) =>
    code ? `${getCity(code)} (${code})` : t("general:number_not_available");

  return (
    <View style={styles.row}>
      <FlightPathIndicator vertical color={border.primary} />
      <View style={styles.airports}>
        <Text numberOfLines={1}>{describe(pass.originAirportCode)}</Text>
        <Text numberOfLines={1}>{describe(pass.destinationAirportCode)}</Text>
      </View>
      {hasTwin && (
        <View style={styles.flight}>
          <Text numberOfLines={1}>{pass.flight}</Text>
          <Text numberOfLines={1}>{formatPassDate(pass.departureDate)}</Text>
        </View>
      )}
    </View>
  );
};
