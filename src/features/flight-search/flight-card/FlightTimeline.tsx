/*
 * Draws one flight as three columns: the times, the line with its circles, and the airports with
 * tags for duration and stops between them. The texts are worked out by the helpers in
 * flightTexts, which give "" for what is unknown or needn't be said, and such a text gets no
 * element in the columns. The carriers follow below, and after them whatever the caller adds. Both
 * a card in the results and each flight in the detail sheet are drawn this way.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import {
  FLIGHT_TIMELINE_DATE_FORMAT,
  SEARCH_RESULT_TIMELINE_TIME_FORMAT,
} from "@/common/dateFormats";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { Spacer } from "@/ui/components/Spacer";
import { Tag } from "@/ui/components/Tag";
import { Text } from "@/ui/components/Text";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import type { TimelineFlight } from "../vacancies/flightSchedule";
import { AirportLines } from "./AirportLines";
import { getCarrierText, getDayLag, getStopsText, getTotalDuration } from "./flightTexts";
import { Lines } from "./Lines";

interface FlightTimelineProps {
  /**
   * Its arrival may be unknown, and so may its stops. Unknown stops get no tag, while 0 stops do
   * get one, "Nonstop" in English.
   */
  flight: TimelineFlight;
  /** Fills the top circle. */
  isFirstSegment?: boolean;
  /** Fills the bottom circle. */
  isLastSegment?: boolean;
  /** Stands below the line of carriers. */
  detailButtonChild?: ReactNode;
  /**
   * On unless switched off. The date shown is that of the departure; a later landing is told by
   * the lag above the arrival time.
   */
  showDate?: boolean;
  /**
   * Goes before the test ids of all the parts.
   */
  testID?: string;
}

/**
 * Used for the carriers and also for the gap below the arrival time. That gap has to match the
 * second text of AirportLines, which uses the same two categories, so a change here is needed
 * there as well.
 */
const secondary = {
  categoryIOS: TextCategoryIOS.FootnoteRegular,
  categoryAndroid: TextCategoryAndroid.BodyMedium,
  status: "secondary",
} as const;

/**
 * The places take the width that the times and the line leave over, and the tags wrap when they
 * don't fit beside each other.
 */
const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row" },
    times: { alignItems: "flex-end", justifyContent: "space-between" },
    arrival: { alignItems: "flex-end" },
    lineOfText: { width: "auto" },
    places: { flex: 1, gap: spacing.gapM },
    tags: { flexDirection: "row", flexWrap: "wrap", gap: spacing.gapS },
  });

/** When and where a flight leaves and lands, by the clocks of its airports. */
export const FlightTimeline = ({
  flight,
  isFirstSegment,
  isLastSegment,
  detailButtonChild,
  showDate = true,
  testID,
}: FlightTimelineProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { departure, arrival, originId, destinationId, stops } = flight;
  const getPartID = (...parts: string[]) => generateTestID([testID, ...parts]);
  // Takes undefined too, since the arrival may be missing.
  const formatTime = (text?: string) =>
    getFormattedDateWithoutTimezone(text, SEARCH_RESULT_TIMELINE_TIME_FORMAT, getDateLocale());
  // Counts dates and not hours: from 23:10 on 1 March to 01:05 on 3 March it is "+ 2 days", though
  // the flight may take only 26h 55min. It is "" for a landing on the same or an earlier date.
  const dayLag = getDayLag(flight, t);
  // Real time between the two ends, with their UTC offsets taken into account: 22:00+01:00 to
  // 06:30-04:00 on the next day is 21:00 to 10:30 in UTC, so 13h 30min.
  const duration = getTotalDuration(flight);

  // The columns of the row are equally tall, and the times are pushed to its top and bottom. The
  // spacer under the arrival time is as high as the airport's name, which brings that time level
  // with the destination's city and not with the name below it.
  return (
    <View testID={generateTestID([testID])}>
      {showDate && (
        <>
          <Text {...textLooks.detail} status="secondary" testID={getPartID("departure_date")}>
            {getFormattedDateWithoutTimezone(
              departure,
              FLIGHT_TIMELINE_DATE_FORMAT,
              getDateLocale(),
            )}
          </Text>
          <Spacer size="gapS" />
        </>
      )}
      <View style={styles.row}>
        <View style={styles.times}>
          <Text {...textLooks.strongDetail} testID={getPartID("departure", "time")}>
            {formatTime(departure)}
          </Text>
          <View style={styles.arrival}>
            {dayLag !== "" && (
              <Text
                categoryIOS={TextCategoryIOS.FootnoteRegular}
                categoryAndroid={TextCategoryAndroid.BodyRegular}
                status="secondary"
                testID={getPartID("arrival", "lag")}
              >
                {dayLag}
              </Text>
            )}
            <Text {...textLooks.strongDetail} testID={getPartID("arrival", "time")}>
              {formatTime(arrival)}
            </Text>
            <Spacer
              textSpacing={{ ios: secondary.categoryIOS, android: secondary.categoryAndroid }}
              style={styles.lineOfText}
            />
          </View>
        </View>
        <Lines
          stops={stops}
          isFirstSegment={isFirstSegment}
          isLastSegment={isLastSegment}
          testID={getPartID(ElementID.timeline)}
        />
        <View style={styles.places}>
          <AirportLines airportId={originId} testID={getPartID("departure")} />
          <View style={styles.tags}>
            {duration !== "" && <Tag label={duration} testID={getPartID("duration")} />}
            {stops !== undefined && (
              <Tag label={getStopsText(stops, t)} testID={getPartID("stops")} />
            )}
          </View>
          <AirportLines airportId={destinationId} testID={getPartID("arrival")} />
        </View>
      </View>
      <Spacer size="gapS" />
      <View testID={getPartID("designators")}>
        <Text {...secondary} testID={getPartID(ElementID.footer)}>
          {getCarrierText(flight, t)}
        </Text>
      </View>
      {detailButtonChild && (
        <>
          <Spacer size="gapM" />
          <View testID={getPartID("link")}>{detailButtonChild}</View>
        </>
      )}
    </View>
  );
};
