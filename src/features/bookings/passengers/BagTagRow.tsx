/*
 * Shows one bag tag that can be copied, by the icon or by a long press on the row. Both run the
 * same handler, which ends in a banner on success and in a log entry with a general message on
 * failure.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { copyText } from "@/services/platform/clipboard";
import { logError } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { getAccessibilityLabelAndHint } from "@/ui/components/accessibility";
import { Icon } from "@/ui/components/Icon";
import { Item } from "@/ui/components/Item";
import { showToastOrAlert } from "@/ui/components/notices";
import { usePressOnce } from "@/ui/components/usePressOnce";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";

interface BagTagRowProps {
  bagTag: string;
  isFirst: boolean;
  isLast: boolean;
}

/**
 * The side lines belong to every row; top and bottom with their round corners come from `first`
 * and `last`. Of three tags the middle one gets only its sides, and a single tag gets both ends
 * and so a closed frame.
 */
const createStyles = ({ spacing: { radiusXs } }: StyleContext) =>
  StyleSheet.create({
    row: {
      borderColor: Primitives.color.neutral.grey1,
      borderLeftWidth: 1,
      borderRightWidth: 1,
    },
    first: { borderTopWidth: 1, borderTopLeftRadius: radiusXs, borderTopRightRadius: radiusXs },
    last: {
      borderBottomWidth: 1,
      borderBottomLeftRadius: radiusXs,
      borderBottomRightRadius: radiusXs,
    },
  });

/** One row of the frame around a passenger's bag tags. */
export const BagTagRow = ({ bagTag, isFirst, isLast }: BagTagRowProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();

  // Made once and given to both ways of pressing, so they go through the same `usePressOnce`.
  const copy = usePressOnce(async () => {
    try {
      // Awaited, so that the banner is queued only after copying has succeeded and a rejected
      // promise reaches the `catch`.
      await copyText(bagTag);
      dispatch(uiSlice.actions.queueBannerNotification({ message: t("general:copied") }));
    } catch (error) {
      logError({ functionName: "BagTagRow>copy", error });
      showToastOrAlert({ message: t("errorMessages:something_went_wrong_body_default") });
    }
  });

  return (
    <Item
      description={bagTag}
      rightChildren={
        <Icon
          name="Documents"
          onPress={copy}
          accessibilityRole="button"
          {...getAccessibilityLabelAndHint("copyBagTag", { bagTag }, t)}
        />
      }
      onLongPress={copy}
      style={[styles.row, isFirst && styles.first, isLast && styles.last]}
    />
  );
};
