/*
 * Draws a block with a headline and, under the passengers' names, the numbers of their checked
 * bags. The booking comes from `useBooking`; its passengers go through
 * `getCheckedBagsByPassenger`, are reduced to those with at least one tag, and each tag then
 * becomes a `BagTagRow`. That row is told whether it is first or last, because the frame around a
 * passenger's rows is drawn in pieces. Without a tag on the whole booking nothing is drawn.
 */
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { toNameCase } from "@/common/names";
import { Icon } from "@/ui/components/Icon";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { getCheckedBagsByPassenger } from "../loading/checkedBags";
import { useBooking } from "../useBooking";
import { BagTagRow } from "./BagTagRow";

interface BagTagProps {
  /** The booking number or the reservation code. */
  bookingRef: string;
  /**
   * Comes after the block's own style, so its values win, `paddingTop` for instance.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The headline may wrap and its text may shrink, so that a long translation stays within the
 * width.
 */
const createStyles = ({ colors: { border }, spacing }: StyleContext) =>
  StyleSheet.create({
    block: {
      paddingTop: spacing.gapXxl,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: border.tertiary,
    },
    headline: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.gapS },
    headlineText: { flexShrink: 1 },
    name: { marginTop: spacing.gapL, marginBottom: spacing.gapS },
  });

/** The numbers on the passengers' checked bags, to be copied when one is missing. */
export const BagTag = ({ bookingRef, style }: BagTagProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const booking = useBooking(bookingRef);

  // While there is no booking, the optional chaining hands on `undefined`. A bag without a number
  // yields an empty list, which `flatMap` swallows, and a passenger left with none is filtered
  // out: with tags for one of three passengers, one name is shown.
  const passengers = getCheckedBagsByPassenger(booking?.bookingDetails?.paxes)
    .map(({ passengerName, checkedBagsBySegment }) => ({
      passengerName,
      // A bag has the same number on every flight.
      bagTags: checkedBagsBySegment.flatMap(({ segmentId, checkedBags }) =>
        checkedBags.flatMap(({ bagTag }) =>
          bagTag ? { bagTag, key: `${segmentId}-${bagTag}` } : [],
        ),
      ),
    }))
    .filter(({ bagTags }) => bagTags.length > 0);
  // Keeps the headline from standing over nothing. It has to stay below the hooks, which React
  // needs in the same order on every render.
  if (passengers.length === 0) return null;

  return (
    <View style={[styles.block, style]}>
      <View style={styles.headline}>
        <Icon name="BaggageAllowance" />
        <Text
          accessibilityRole="header"
          categoryIOS={TextCategoryIOS.CalloutBold}
          categoryAndroid={TextCategoryAndroid.TitleMedium}
          style={styles.headlineText}
        >
          {t("general:baggage_identification_tag")}
        </Text>
      </View>
      {passengers.map(({ passengerName, bagTags }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: namesakes may have checked in a bag together
        <View key={place}>
          <Text
            categoryIOS={TextCategoryIOS.SubheadlineBold}
            categoryAndroid={TextCategoryAndroid.LabelLarge}
            style={styles.name}
          >
            {toNameCase(passengerName)}
          </Text>
          {bagTags.map(({ bagTag, key }, index) => (
            <BagTagRow
              key={key}
              bagTag={bagTag}
              isFirst={index === 0}
              isLast={index === bagTags.length - 1}
            />
          ))}
        </View>
      ))}
      <Spacer />
    </View>
  );
};
