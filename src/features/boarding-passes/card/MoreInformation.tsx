/*
 * Draws a link that opens a bottom sheet with further details of the pass. The link and the sheet
 * share one ref: a press on the link presents the sheet, and the button within the content
 * dismisses it. No state is kept here, so opening and closing do not render this component again.
 */
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { type BottomSheetHandle, BottomSheetWithChildren } from "@/ui/components/BottomSheet";
import { Icon } from "@/ui/components/Icon";
import { Touchable } from "@/ui/components/Touchable";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { useTheme } from "@/ui/design-system/theme";
import { Tokens } from "@/ui/design-system/tokens";
import { CardText } from "./CardText";
import { getCardTestID } from "./getCardTestID";
import {
  MoreInformationBottomSheetContent,
  type PassInformation,
} from "./MoreInformationBottomSheetContent";

const { gapXs, gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({
  link: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: gapXs,
    paddingTop: gapXxl,
    paddingBottom: gapL,
  },
  pressed: { opacity: ACTIVE_OPACITY },
});

/**
 * The props are not read here; they go on to the sheet's content unchanged.
 */
export const MoreInformation = (props: PassInformation) => {
  const { t } = useTranslation();
  const { canvas } = useTheme().theme.colors;
  // Null until the sheet is mounted, which is why both calls use `?.` and do nothing before then.
  const sheet = useRef<BottomSheetHandle>(null);

  return (
    <>
      <Touchable
        accessibilityRole="button"
        testID={getCardTestID("touchable", "moreInformation")}
        onPress={() => sheet.current?.present()}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <CardText>{t("general:more_information")}</CardText>
        <Icon name="ArrowFilledSmallBottom" size={18} color={canvas.primary} />
      </Touchable>
      <BottomSheetWithChildren ref={sheet}>
        <MoreInformationBottomSheetContent
          {...props}
          onDonePressed={() => sheet.current?.dismiss()}
        />
      </BottomSheetWithChildren>
    </>
  );
};
