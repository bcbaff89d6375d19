/*
 * Shows a two-line summary of a journey: the airports with an arrow between them, then the days
 * and the number of passengers. The values come from the data prop where it is given and otherwise
 * from the search in the store. Airports and passengers fall back to the store one by one, while
 * the days are taken from one source or the other as a whole. The helpers turn ids and days into
 * texts in the user's language before they are laid out.
 */
import type { TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DATE_FORMAT, FLIGHT_SEARCH_RESULT_HEADER_DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateOnly, getFormattedDateWithoutTimezone } from "@/common/dates";
import { addAirportCode, getAirportName } from "@/i18n/airportNames";
import { getDateLocale } from "@/i18n/getDateLocale";
import { useAppSelector } from "@/state/hooks";
import { Icon } from "@/ui/components/Icon";
import { Text } from "@/ui/components/Text";
import { ElementID, generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { selectFlightSearchSelectedData } from "./selectors/selectors";
import { sumObjectWithNumberValues } from "./selectors/sumObjectWithNumberValues";
import type { PassengerCounts } from "./state/FlightSearchSelectedData";

interface FlightSearchHeaderProps {
  /** The flights chosen, in place of the search for them. Its days are shown alone. */
  data?: {
    /**
     * Without an id here the first origin in the store is shown; the destination works likewise.
     */
    origin?: string;
    destination?: string;
    /**
     * Unlike the days in the store these are timestamps, so toDateOnly cuts them to the day before
     * formatting.
     */
    outboundTimestamp?: string;
    inboundTimestamp?: string;
    pax?: PassengerCounts;
  };
  style?: StyleProp<ViewStyle>;
}

const route = {
  categoryIOS: TextCategoryIOS.CalloutBold,
  categoryAndroid: TextCategoryAndroid.TitleMedium,
  numberOfLines: 2,
};
const details = {
  ...textLooks.callout,
  status: "secondary",
} as const;

const createStyles = ({ colors: { content }, spacing }: StyleContext) => ({
  iconColor: content.secondary,
  ...StyleSheet.create({
    header: {
      gap: spacing.gapXxs,
      paddingHorizontal: spacing.gapL,
      paddingVertical: spacing.gapS,
    },
    row: { flexDirection: "row", alignItems: "center" },
    route: { gap: spacing.gapS },
    airport: { flex: 1 },
  }),
});

/**
 * Called without a part it gives the id of the header itself.
 */
const getPartID = (part?: string) =>
  generateTestID([TestIDContext.flightSearchOverviewWidget, part]);
const toDateOnly = (timestamp?: string) => getFormattedDateWithoutTimezone(timestamp, DATE_FORMAT);
/**
 * Both an absent day and the store's null reach the formatter as "", so callers needn't tell them
 * apart.
 */
const formatDay = (day?: string | null) =>
  getFormattedDateOnly(day ?? "", FLIGHT_SEARCH_RESULT_HEADER_DATE_FORMAT, getDateLocale());

/**
 * While no airport is chosen, origins[0] is undefined and the default "" goes to both helpers.
 */
const describeAirport = (t: TFunction, id = "") => addAirportCode(getAirportName(t, id), id);

/** Route, days and number of passengers of the search in progress. */
export const FlightSearchHeader = ({ data, style }: FlightSearchHeaderProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const selected = useAppSelector(selectFlightSearchSelectedData);
  // The presence of data decides, not that of its timestamp: with data but no timestamp, the day
  // in the store isn't used.
  const outboundDay = data ? toDateOnly(data.outboundTimestamp) : selected.outboundDate;
  // This comes from the store even when data is given, so the arrow follows the journey type of
  // the search, and the second day follows data.
  const isOneWay = selected.journeyType === "ONE_WAY";
  // An inbound date may still be in the store after a change to one way, so the journey type
  // overrules it.
  const searchedInboundDay = isOneWay ? null : selected.inboundDate;
  // Null or undefined here removes the second day together with its dash.
  const inboundDay = data ? toDateOnly(data.inboundTimestamp) : searchedInboundDay;

  // The passengers are shown as one sum over all types: 2 adults, 1 child and 1 infant give 4.
  return (
    <View style={[styles.header, style]} testID={getPartID()}>
      <View style={[styles.row, styles.route]}>
        <Text {...route} style={styles.airport} testID={getPartID(ElementID.origin)}>
          {describeAirport(t, data?.origin ?? selected.origins[0])}
        </Text>
        <Icon
          name={isOneWay ? "ArrowRightOutline" : "ArrowsSwapHorizontalOutline"}
          size={24}
          testID={getPartID("trip_type")}
        />
        <Text {...route} style={styles.airport} testID={getPartID(ElementID.destination)}>
          {describeAirport(t, data?.destination ?? selected.destinations[0])}
        </Text>
      </View>
      <View style={styles.row}>
        <Text {...details} testID={getPartID("date_departure")}>
          {formatDay(outboundDay)}
        </Text>
        {inboundDay ? (
          <Text {...details} testID={getPartID("date_return")}>
            {` - ${formatDay(inboundDay)}`}
          </Text>
        ) : null}
        <Text {...details}>{" · "}</Text>
        <Icon
          name="UserOutline"
          size={18}
          color={styles.iconColor}
          testID={getPartID("passenger_icon")}
        />
        <Text {...details} testID={getPartID("passenger_number")}>
          {sumObjectWithNumberValues(data?.pax ?? selected.pax)}
        </Text>
      </View>
    </View>
  );
};
