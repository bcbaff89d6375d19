import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { enableScreens } from "react-native-screens";
import { isBrowser, isIOS } from "@/services/platform/platform";
import { useAppSelector } from "@/state/hooks";
import { tID } from "@/ui/design-system/testIdentifiers";
import { useTheme, useThemeAwareObject } from "@/ui/design-system/theme";
import { drawWhenLoaded } from "@/ui/navigation/drawWhenLoaded";
import { BrowserTabButton } from "./BrowserTabButton";
import { createTabBarStyles } from "./createTabBarStyles";
import { TabScreen } from "./routeNames";
import { TabBarIcon } from "./TabBarIcon";
import { TabBarLabel } from "./TabBarLabel";
import { TabScreens } from "./TabScreens";
import { TabStackScreens } from "./TabStackScreens";
import { INACTIVE_TAB_COLOR } from "./tabBarColors";
import { Wrapper } from "./Wrapper";

// Otherwise tabs that aren't open would lie behind the open one, and be read aloud.
if (isBrowser) enableScreens();

const Tab = createBottomTabNavigator<ParamListBase>();

const useUnreadMessages = () =>
  useAppSelector(
    ({ inbox }) => inbox.entries.filter(({ read, deleted }) => !read && !deleted).length,
  );

export const TabNavigation = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createTabBarStyles);
  const unreadMessages = useUnreadMessages();

  const createOptions = (name: TabScreen, title: string): BottomTabNavigationOptions => ({
    headerShown: false,
    title,
    tabBarLabel: ({ focused }) => <TabBarLabel title={title} focused={focused} />,
    tabBarIcon: (props) => <TabBarIcon {...props} screen={name} />,
    tabBarButtonTestID: tID(`tab_bar_button_${name}`),
    tabBarBadge: (name === TabScreen.INBOX && unreadMessages) || undefined,
    tabBarBadgeStyle: styles.badge,
    tabBarIconStyle: styles.icon,
    tabBarStyle: styles.bar,
  });

  return (
    <Tab.Navigator
      screenLayout={drawWhenLoaded}
      screenOptions={{
        tabBarActiveTintColor: theme.colors.background.inversePrimary,
        tabBarInactiveTintColor: INACTIVE_TAB_COLOR,
        // Beside each other, as on wide windows, they don't fit Android's filled box.
        tabBarLabelPosition: isIOS ? undefined : "below-icon",
        ...(isBrowser && { tabBarButton: BrowserTabButton }),
      }}
    >
      {TabScreens.map(({ name, component }) => {
        const title = t(`routes:${name}`);
        return (
          <Tab.Screen key={name} name={name} options={createOptions(name, title)}>
            {() => (
              <Wrapper
                name={name}
                component={component}
                title={title}
                stackScreens={TabStackScreens[name]}
              />
            )}
          </Tab.Screen>
        );
      })}
    </Tab.Navigator>
  );
};
