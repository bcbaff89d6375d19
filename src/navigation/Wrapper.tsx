/*
 * Builds the native stack inside one tab: the tab's root screen with a title that is large on iOS,
 * then the enabled screens from the tab's route list. The root takes its title ready translated
 * from the caller, whereas the other screens get theirs through createScreenProps.
 */
import type { ParamListBase } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import { useTranslation } from "react-i18next";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import { isIOS } from "@/services/platform/platform";
import { useTheme } from "@/ui/design-system/theme";
import { TextCategoryStyleIOS } from "@/ui/design-system/typography";
import { drawWhenLoaded } from "@/ui/navigation/drawWhenLoaded";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { translatedBackButton } from "@/ui/navigation/translatedBackButton";
import { createScreenProps } from "./createScreenProps";
import { isEnabledScreen } from "./isEnabledScreen";
import type { TabScreen } from "./routeNames";

/**
 * Created once for all tabs. Made inside the component, it would be a new type at each draw, and
 * React would throw away the open screens.
 */
const Stack = createNativeStackNavigator<ParamListBase>();

interface WrapperProps {
  name: TabScreen;
  /** The tab's root screen. */
  component: ComponentType;
  title: string;
  /** What else opens inside the tab. */
  stackScreens: readonly RouteEntry[];
}

/** The stack of one tab, which keeps its place while another tab is shown. */
export const Wrapper = ({ name, component: RootScreen, title, stackScreens }: WrapperProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Called for the redraw: isEnabledScreen is asked again only when this component draws.
  useRemoteConfigVersion();

  // The tab around this stack is already registered under the bare name, so the prefix keeps a
  // navigation by name from meaning both.
  const rootName = `tab_screen_stack_wrapper_${name}`;
  const color = theme.colors.content.primary;

  return (
    <Stack.Navigator
      initialRouteName={rootName}
      screenLayout={drawWhenLoaded}
      screenOptions={translatedBackButton}
    >
      <Stack.Screen
        name={rootName}
        options={{
          title,
          headerLargeTitleEnabled: isIOS,
          headerLargeTitleShadowVisible: false,
          headerShadowVisible: isIOS,
          headerTitleStyle: { fontFamily: TextCategoryStyleIOS.headline.fontFamily, color },
          headerLargeTitleStyle: {
            fontFamily: TextCategoryStyleIOS["large-title"].fontFamily,
            fontSize: TextCategoryStyleIOS["large-title"].fontSize,
            color,
          },
        }}
      >
        {() => <RootScreen />}
      </Stack.Screen>
      {stackScreens.filter(isEnabledScreen).map((entry) => (
        <Stack.Screen key={entry.name} {...createScreenProps(entry, t)} />
      ))}
    </Stack.Navigator>
  );
};
