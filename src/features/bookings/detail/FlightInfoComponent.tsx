/*
 * Shows which airline flies a segment: its logo beside its name, with the flight number and a
 * differing operating airline added on request, and a note about local times unless that is
 * switched off. The carrier that getCarrier finds drives the logo, the name and the check for
 * another operator, so these three agree with each other. Nothing is kept between renders.
 */
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { addSymbolsBetween } from "@/common/texts";
import { AirlineLogo } from "@/ui/components/AirlineLogo";
import { Icon } from "@/ui/components/Icon";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import type { BookingLeg } from "../records/BookingJourney";
import { getCarrier, getFlightName } from "../records/getFlightName";

interface FlightInfoComponentProps {
  /**
   * Narrowed to three fields, so that a whole segment serves as well as a single leg.
   */
  segment: Pick<BookingLeg, "carrier" | "flightNumber" | "operatingCarrier">;
  showFlightNumber?: boolean;
  showOperatingCarrier?: boolean;
  hideTimeInfo?: boolean;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Tokens.spacing.gapS },
  texts: { flex: 1 },
});

const localTimeStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Tokens.spacing.gapS },
  icon: { width: 36, height: 36, alignItems: "center", justifyContent: "center" },
  text: { flexShrink: 1 },
});

const LocalTimeInfo = () => {
  const { t } = useTranslation();

  return (
    <View accessible style={localTimeStyles.row}>
      <View style={localTimeStyles.icon}>
        <Icon name="Clock" size={32} />
      </View>
      <Text style={localTimeStyles.text}>{t("general:times_are_local")}</Text>
    </View>
  );
};

/** Who flies. */
export const FlightInfoComponent = ({
  segment,
  showFlightNumber = false,
  showOperatingCarrier = false,
  hideTimeInfo = false,
  style,
}: FlightInfoComponentProps) => {
  const { t } = useTranslation();
  const { operatingCarrier } = segment;
  const carrier = getCarrier(segment);
  // Either entry can be something other than text: the second is false by default. The joining is
  // therefore left to addSymbolsBetween instead of a template string, which would print the word
  // "false".
  const name = [carrier && t(`carriers:${carrier}`), showFlightNumber && getFlightName(segment)];
  // Compared with the carrier shown above it, not with the raw field. Shown "LX" and operating
  // "OS" gives true; the same code twice, or no operating carrier, gives false. Boolean() keeps an
  // empty string from reaching the JSX below as a bare text node.
  const isOperatedByOther = Boolean(operatingCarrier) && operatingCarrier !== carrier;

  return (
    <View style={style}>
      <View accessible style={styles.row}>
        <AirlineLogo carrier={carrier} />
        <View style={styles.texts}>
          <Text {...textLooks.detail}>{addSymbolsBetween(name, " - ")}</Text>
          {showOperatingCarrier && isOperatedByOther && (
            <Text {...textLooks.detail}>
              {t("general:msg_operated_by", { carrier: t(`carriers:${operatingCarrier}`) })}
            </Text>
          )}
        </View>
      </View>
      {!hideTimeInfo && (
        <>
          <Spacer size="gapS" />
          <LocalTimeInfo />
        </>
      )}
    </View>
  );
};
