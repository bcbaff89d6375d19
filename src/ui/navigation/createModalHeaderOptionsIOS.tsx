/*
 * Turns the state of a modal's header into options for the native iOS bar, which keeps its own
 * title and shadow and gets only its buttons from here. The buttons close over the state they were
 * built from, so a change such as `isSaveEnabled` needs new options.
 */
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { i18n } from "@/i18n/i18n";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { ModalBackButton } from "./ModalBackButton";
import { ModalHeaderButton } from "./ModalHeaderButton";
import type { ModalHeaderState } from "./ModalHeaderOptions";

const tintColor = Tokens.color.border.focus;

/**
 * The ID follows the button's title: "Save all" gives the part "save_all_button", and no title
 * gives "save_button", even though the right button then reads as `general:done`.
 */
const createTestID = (buttonTitle = "save") =>
  generateTestID(["modal_header", `${buttonTitle.toLowerCase().replace(/\s+/g, "_")}_button`]);

const createLeftButton = ({
  leftButtonTitle,
  onBackPress,
  headerLeftIdentityTag,
  headerLeftTrackingData,
}: ModalHeaderState) =>
  leftButtonTitle ? (
    <ModalHeaderButton
      text={leftButtonTitle}
      tintColor={tintColor}
      testID={createTestID(leftButtonTitle)}
      onPress={onBackPress}
      identityTag={headerLeftIdentityTag}
      trackingData={headerLeftTrackingData}
      trackWithoutContext={Boolean(headerLeftIdentityTag)}
    />
  ) : (
    <ModalBackButton tintColor={tintColor} />
  );

/**
 * Drawn only when there is an `onSavePress`; without that check the button would fall back to
 * going back.
 */
const createRightButton = ({
  rightButtonTitle,
  onSavePress,
  isSaveEnabled,
  headerRightIdentityTag,
  headerRightTrackingData,
}: ModalHeaderState) => (
  <ModalHeaderButton
    isBold
    isUnderlined
    text={rightButtonTitle ?? i18n.t("general:done")}
    tintColor={tintColor}
    isDisabled={!isSaveEnabled}
    testID={createTestID(rightButtonTitle)}
    onPress={onSavePress}
    identityTag={headerRightIdentityTag}
    trackingData={headerRightTrackingData}
    trackWithoutContext={Boolean(headerRightIdentityTag)}
  />
);

export const createModalHeaderOptionsIOS = (
  state: ModalHeaderState,
): NativeStackNavigationOptions => ({
  title: state.title,
  headerShadowVisible: state.isScrolled,
  // Returning `null` leaves the side empty, whereas a missing title still gives a back button.
  headerLeft: () => (state.hideLeftButton ? null : createLeftButton(state)),
  headerRight: () => (state.onSavePress ? createRightButton(state) : null),
});
