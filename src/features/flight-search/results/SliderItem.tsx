import { memo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { SEARCH_RESULT_TIMELINE_DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateOnly } from "@/common/dates";
import { getDateLocale } from "@/i18n/getDateLocale";
import { useFormatPrice } from "@/i18n/money/useFormatPrice";
import { isBrowser } from "@/services/platform/platform";
import { AmountText } from "@/ui/components/AmountText";
import { SkeletonBone } from "@/ui/components/Skeleton";
import { Text } from "@/ui/components/Text";
import { Touchable } from "@/ui/components/Touchable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";

interface SliderItemProps {
  date?: string;
  price?: string;
  currencyId?: string;
  selected?: boolean;
  disabled?: boolean;
  showSkeleton: boolean;
  /** Whether the day has flights, and at what price, isn't known, and no answer is on its way. */
  isUnknown?: boolean;
  onPress: (date: string) => void;
  testID: string;
}

const BORDER_WIDTH = 2;

const createStyles = ({ colors: { border }, spacing }: StyleContext) =>
  StyleSheet.create({
    day: {
      minWidth: 100,
      alignItems: "center",
      justifyContent: "center",
      gap: spacing.gapXxs,
      paddingHorizontal: spacing.gapS,
      borderWidth: BORDER_WIDTH,
      borderColor: "transparent",
      borderRadius: spacing.radiusS,
    },
    selected: { borderColor: border.primary },
    date: { letterSpacing: 0.3 },
    skeleton: { width: 80, height: 21 },
  });

/** One day of the price strip. */
export const SliderItem = memo(
  ({
    date = "",
    price,
    currencyId,
    selected = false,
    disabled = false,
    showSkeleton,
    isUnknown = false,
    onPress,
    testID,
  }: SliderItemProps) => {
    const { t } = useTranslation();
    const styles = useThemeAwareObject(createStyles);
    const formatPrice = useFormatPrice();
    const isDisabled = disabled || showSkeleton;

    const renderPrice = () => {
      if (showSkeleton) {
        return <SkeletonBone style={styles.skeleton} testID={`${testID}_skeleton_bone`} />;
      }
      if (isUnknown) return null;
      return (
        <AmountText
          center
          {...textLooks.strongDetail}
          status={disabled ? "ghost" : "regular"}
          testID={`${testID}_price`}
        >
          {price ? formatPrice(price, currencyId) : t("general:no_flights")}
        </AmountText>
      );
    };

    return (
      <Touchable
        // On the phone its texts are read one by one; the browser's keyboard needs a button.
        accessible={isBrowser}
        accessibilityRole="button"
        aria-current={selected ? "date" : undefined}
        disabled={isDisabled}
        onPress={() => onPress(date)}
        style={[styles.day, selected && styles.selected]}
        testID={selected ? `${testID}_selected` : testID}
      >
        {date !== "" && (
          <Text
            center
            {...textLooks.caption}
            status={disabled ? "ghost" : "secondary"}
            style={styles.date}
            testID={`${testID}_date`}
          >
            {getFormattedDateOnly(date, SEARCH_RESULT_TIMELINE_DATE_FORMAT, getDateLocale())}
          </Text>
        )}
        {renderPrice()}
      </Touchable>
    );
  },
);
SliderItem.displayName = "SliderItem";
