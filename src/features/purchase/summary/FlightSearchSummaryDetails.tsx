/*
 * Draws the card of one leg: heading, date, passenger count, timeline and, in the footer, the fare
 * with its price. It keeps no state and asks for no data of its own; the caller passes the flight
 * and whatever is known of the fare. The leg's direction picks the heading and goes into every
 * test ID, so two cards on one screen can be told apart.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { FLIGHT_SEARCH_SUMMARY_DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import {
  FlightCardFrame,
  FlightTimeline,
  type FlightVacancyGroup,
  type PassengerCounts,
  sumObjectWithNumberValues,
  useTariffAndCompartmentTranslation,
} from "@/features/flight-search/shared";
import { getDateLocale } from "@/i18n/getDateLocale";
import { CompartmentId } from "@/services/backend/master-data/enumerations";
import { AmountText } from "@/ui/components/AmountText";
import { Icon } from "@/ui/components/Icon";
import { SkeletonBone, SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { Spacer } from "@/ui/components/Spacer";
import { Stripes } from "@/ui/components/Stripes";
import { Text } from "@/ui/components/Text";
import { generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";

/**
 * Only the flight and the passengers are required. The summary screen takes the fare's fields from
 * the stored cart, so the card has to render before they are there.
 */
interface FlightSearchSummaryDetailsProps {
  flightVacancy: FlightVacancyGroup;
  /** Absent while it is loading. */
  priceWithCurrency?: string;
  /**
   * Besides naming the fare it decides the look of the stripes; while it is absent they are drawn
   * as not business.
   */
  compartmentId?: string;
  tariffId?: string;
  inbound?: boolean;
  pax: PassengerCounts;
}

/**
 * The const assertion keeps the status a literal type; widened to string, it could fail the check
 * of the props it is spread into.
 */
const secondary = {
  ...textLooks.detail,
  status: "secondary",
} as const;

/** With less room beside the price, the fare's name gets a line of its own. */
const SHORTEST_FARE = 96;

/**
 * The icon takes its colour as a prop and not from a style, so the colour travels beside the style
 * sheet and follows the theme with it. In the footer the fare claims 96 when lines are broken:
 * with a gap of 12 and a price 200 wide it needs 308, which fits into 320. A price 220 wide needs
 * 328 and wraps, and its automatic left margin keeps it at the right edge.
 */
const createStyles = ({ colors: { content }, spacing }: StyleContext) => ({
  iconColor: content.secondary,
  ...StyleSheet.create({
    row: { flexDirection: "row", alignItems: "center" },
    footer: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.gapM },
    fare: {
      flexDirection: "row",
      alignItems: "center",
      gap: spacing.gapM,
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: SHORTEST_FARE,
    },
    tariff: { flex: 1 },
    price: { alignItems: "flex-end", marginLeft: "auto" },
    bone: { width: 78, height: 28 },
  }),
});

/** The chosen flight of one leg with its fare. */
export const FlightSearchSummaryDetails = ({
  flightVacancy,
  priceWithCurrency,
  compartmentId,
  tariffId,
  inbound = false,
  pax,
}: FlightSearchSummaryDetailsProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The tariff comes before the compartment. Both are optional strings here, so the compiler may
  // not notice a swap.
  const { tariffName, compartmentName } = useTariffAndCompartmentTranslation(
    tariffId,
    compartmentId,
  );
  // Called without parts it gives the ID of the card itself. With "route" on the inbound card, the
  // list is the widget, "inbound" and "route".
  const getPartID = (...parts: string[]) =>
    generateTestID([
      TestIDContext.flightSummaryFlightCardWidget,
      inbound ? "inbound" : "outbound",
      ...parts,
    ]);
  // The locale is read anew on each render, so the render that useTranslation causes on a change
  // of language also brings the date in the new one.
  const day = getFormattedDateWithoutTimezone(
    flightVacancy.departure,
    FLIGHT_SEARCH_SUMMARY_DATE_FORMAT,
    getDateLocale(),
  );

  // An empty price is treated like an absent one and shows the skeleton. The bone's fixed size
  // keeps room for the price, while the line below it shows from the start.
  const footer = (
    <View style={styles.footer}>
      <View style={styles.fare}>
        <Stripes
          isBusiness={compartmentId === CompartmentId.BUSINESS}
          testID={getPartID("bottom_tariff_icon")}
        />
        <Text
          {...textLooks.strongDetail}
          style={styles.tariff}
          testID={getPartID("bottom_tariff_text")}
        >
          {`${compartmentName} ${tariffName}`}
        </Text>
      </View>
      <View style={styles.price}>
        {priceWithCurrency ? (
          <AmountText
            categoryIOS={TextCategoryIOS.Title2}
            categoryAndroid={TextCategoryAndroid.TitleLarge}
            testID={getPartID("bottom_price")}
          >
            {priceWithCurrency}
          </AmountText>
        ) : (
          <SkeletonBoneAnimationProvider duration={500}>
            <SkeletonBone
              type="small"
              style={styles.bone}
              testID={getPartID("bottom_price_skeleton_bone")}
            />
          </SkeletonBoneAnimationProvider>
        )}
        <Text {...secondary} testID={getPartID("bottom_price_subline")}>
          {t("general:prices_per_person")}
        </Text>
      </View>
    </View>
  );

  // The timeline gets the whole leg at once, so it is first and last segment together. Its own
  // date is off because the row above already shows the day. That row adds up the passengers of
  // all types: counts of 2 and 1 show as 3.
  return (
    <FlightCardFrame testID={getPartID()} footerChildren={footer}>
      <Text role="heading" {...textLooks.heading}>
        {t(inbound ? "general:inbound_flight" : "general:outbound_flight")}
      </Text>
      <View testID={getPartID("route")}>
        <View style={styles.row}>
          <Text {...secondary} testID={getPartID("route_departure_date")}>
            {`${day} · `}
          </Text>
          <Icon name="UserOutline" size={16} color={styles.iconColor} />
          <Text {...secondary} testID={getPartID("route_passenger_count")}>
            {sumObjectWithNumberValues(pax)}
          </Text>
        </View>
        <Spacer size="gapL" />
        <FlightTimeline
          flight={flightVacancy}
          isFirstSegment
          isLastSegment
          showDate={false}
          testID={getPartID("route_timeline")}
        />
      </View>
    </FlightCardFrame>
  );
};
