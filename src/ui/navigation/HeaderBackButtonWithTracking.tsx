/*
 * Combines the navigation library's back button with a guard against repeated presses, the shared
 * header button area and tracking. The caller's style comes last, so it wins where both set the
 * same value.
 */
import { HeaderBackButton, type HeaderBackButtonProps } from "@react-navigation/elements";
import { type TrackingProps, withTracking } from "@/ui/components/tracking";
import { usePressOnce } from "@/ui/components/usePressOnce";
import { headerButtonArea } from "./headerButtonArea";

/** Goes back once, however fast it is pressed again. */
const PressOnceHeaderBackButton = ({
  onPress,
  style,
  ...props
}: HeaderBackButtonProps & TrackingProps) => (
  <HeaderBackButton {...props} style={[headerButtonArea, style]} onPress={usePressOnce(onPress)} />
);
PressOnceHeaderBackButton.displayName = "HeaderBackButton";

export const HeaderBackButtonWithTracking = withTracking(PressOnceHeaderBackButton);
