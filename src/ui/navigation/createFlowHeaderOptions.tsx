/*
 * Builds the native stack options for a flow's header, with both buttons drawn by the app's own
 * components in one tint. The result is a plain object, so a caller can spread it and then blank
 * out one side, as `drawWhenLoaded` does with `headerLeft` or `headerRight`.
 */
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { i18n } from "@/i18n/i18n";
import { isIOS } from "@/services/platform/platform";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { ModalBackButton } from "./ModalBackButton";
import { ModalCloseButton } from "./ModalCloseButton";
import { renderHeaderTitle } from "./renderHeaderTitle";

interface FlowHeader {
  title: string;
  tintColor: string;
  testIDContext: string;
}

/** The header of modals with a stack of their own: back on the left, out of the whole flow on the right. */
export const createFlowHeaderOptions = ({ title, tintColor, testIDContext }: FlowHeader) =>
  ({
    title,
    headerTitle: (props) => renderHeaderTitle(props, generateTestID([testIDContext, "title"])),
    headerBackVisible: false,
    headerBackButtonDisplayMode: "minimal",
    headerShadowVisible: isIOS,
    headerLargeTitleShadowVisible: false,
    // Takes the place of the native back button, which `headerBackVisible` turns off; otherwise
    // there could be two.
    headerLeft: () => <ModalBackButton tintColor={tintColor} />,
    // The label is translated when the button is drawn, whereas `title` arrives already
    // translated.
    headerRight: () => (
      <ModalCloseButton
        tintColor={tintColor}
        accessibilityLabel={i18n.t("general:close")}
        testID={generateTestID([testIDContext, "close"])}
      />
    ),
  }) satisfies NativeStackNavigationOptions;
