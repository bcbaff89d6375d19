import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { useAppSelector } from "@/state/hooks";
import { tID } from "@/ui/design-system/testIdentifiers";
import { useTheme, useThemeAwareObject } from "@/ui/design-system/theme";
import { FontFamily } from "@/ui/design-system/typography";
import { createTabBarStyle } from "./createTabBarStyle";
import { TabScreen } from "./routeNames";
import { TabBarIcon } from "./TabBarIcon";
import { TabBarLabel } from "./TabBarLabel";
import { TabScreens } from "./TabScreens";
import { TabStackScreens } from "./TabStackScreens";
import { INACTIVE_TAB_COLOR } from "./tabBarColors";
import { Wrapper } from "./Wrapper";

const Tab = createBottomTabNavigator<ParamListBase>();

const styles = StyleSheet.create({ badge: { fontFamily: FontFamily.Heavy } });

const useUnreadMessages = () =>
  useAppSelector(({ inbox }) => inbox.entries.filter((entry) => !entry.read && !entry.deleted))
    .length;

export const TabNavigation = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const tabBarStyle = useThemeAwareObject(createTabBarStyle);
  const unreadMessages = useUnreadMessages();

  const createOptions = (name: TabScreen, title: string): BottomTabNavigationOptions => ({
    headerShown: false,
    title,
    tabBarLabel: ({ focused }) => <TabBarLabel title={title} focused={focused} />,
    tabBarIcon: (props) => <TabBarIcon {...props} screen={name} />,
    tabBarButtonTestID: tID(`tab_bar_button_${name}`),
    tabBarBadge: (name === TabScreen.INBOX && unreadMessages) || undefined,
    tabBarBadgeStyle: styles.badge,
    tabBarStyle,
  });

  return (
    <Tab.Navigator
      screenOptions={{
        tabBarActiveTintColor: theme.colors.background.inversePrimary,
        tabBarInactiveTintColor: INACTIVE_TAB_COLOR,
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
