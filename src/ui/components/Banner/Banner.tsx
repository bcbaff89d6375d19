/*
 * Shows a framed notice with an icon, a title, a description or both, and a button if there is
 * something to press. The two texts form one element for screen readers, read out as a single
 * label, while the button stays reachable by itself. Colours and icon come from the status table
 * of createBannerStyles.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { addSpacesBetween } from "@/common/texts";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { Button, type ButtonProps } from "../Button";
import { Icon } from "../Icon";
import { Spacer } from "../Spacer";
import { Text } from "../Text";
import { type BannerStatus, createBannerStyles } from "./createBannerStyles";

export interface BannerProps {
  status?: BannerStatus;
  title?: string;
  description?: ReactNode;
  /** What is read aloud; needed when the description isn't a plain text. */
  stringifiedDescription?: string;
  testID?: string;
  testIDContext?: string;
  /**
   * Applied before the banner's own box styles, so it can add to them, for example an outer top
   * margin, but not change the padding, border or background.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Without onPress the other fields have no effect. An empty label falls back to the translated
   * "read more", just like a missing one.
   */
  readMoreButtonProps?: Partial<Pick<ButtonProps, "label" | "onPress" | "rightIcon" | "isLoading">>;
}

/**
 * The title "A" and the description "b" give "A b". A description that isn't a string is skipped,
 * so only the title would be heard.
 */
const toSpokenText = (title?: string, description?: ReactNode) =>
  addSpacesBetween([title, typeof description === "string" && description]);

/**
 * The order of the props counts: two defaults are built from props named before them, the spoken
 * text from title and description, the test id from testIDContext and status. A testID passed in
 * makes testIDContext meaningless.
 */
export const Banner = ({
  status = "info",
  title,
  description,
  stringifiedDescription = toSpokenText(title, description),
  testIDContext,
  testID = generateTestID([testIDContext, ElementID.banner, status]),
  style,
  readMoreButtonProps,
}: BannerProps) => {
  const { t } = useTranslation();
  const { statuses, ...styles } = useThemeAwareObject(createBannerStyles);
  // An empty title counts as none.
  if (!title && !description) throw new Error("Banner must have either a title or description");

  const look = statuses[status];
  // Serves as the button's fallback label and as the hint of the texts, which names the action
  // even if the button has its own label.
  const readMore = t("general:read_more");
  // The parts' ids begin with the banner's own, so "notice" leads to "notice_tc" for the texts.
  const getPartID = (...parts: string[]) => generateTestID([testID, ...parts]);

  return (
    <View accessible={false} testID={testID} style={[style, styles.box, look?.box]}>
      <View accessibilityRole="alert" style={styles.message}>
        {look && (
          <Icon
            name={look.icon}
            color={look.iconColor}
            style={styles.icon}
            testID={getPartID(ElementID.leftIcon)}
          />
        )}
        <Spacer vertical size="gapS" />
        <View
          accessible
          accessibilityLabel={stringifiedDescription}
          accessibilityHint={readMoreButtonProps?.onPress ? readMore : stringifiedDescription}
          style={styles.texts}
          testID={getPartID("tc")}
        >
          {title ? (
            <Text {...textLooks.heading} testID={getPartID("tc", ElementID.headline)}>
              {title}
            </Text>
          ) : null}
          {description ? (
            <Text {...textLooks.detail} testID={getPartID("tc", ElementID.text)}>
              {description}
            </Text>
          ) : null}
        </View>
      </View>
      {readMoreButtonProps?.onPress && (
        <Button
          type="ghost"
          size="small"
          style={styles.button}
          label={readMoreButtonProps.label || readMore}
          rightIcon={readMoreButtonProps.rightIcon ?? "ArrowRightOutline"}
          isLoading={readMoreButtonProps.isLoading}
          onPress={readMoreButtonProps.onPress}
          identityTag="read_more"
          testID={getPartID(ElementID.cta)}
        />
      )}
    </View>
  );
};
