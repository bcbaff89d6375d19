/*
 * Draws the tab bar and gives each tab a stack of its own. TabScreens sets the order and the root
 * screens, TabStackScreens adds what else opens inside each tab, and Wrapper turns both into a
 * stack. The titles, the unread count and the themed styles are read here and flow into each tab's
 * options, so a change of language, messages or theme redraws the bar.
 */
import {
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { enableScreens } from "react-native-screens";
import { isBrowser, isIOS } from "@/services/platform/platform";
import { useAppSelector } from "@/state/hooks";
import { Text } from "@/ui/components/Text";
import { Touchable } from "@/ui/components/Touchable";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useTheme, useThemeAwareObject } from "@/ui/design-system/theme";
import { FontFamily, TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { drawWhenLoaded } from "@/ui/navigation/drawWhenLoaded";
import { TabScreen } from "./routeNames";
import { INACTIVE_TAB_COLOR, TabBarIcon } from "./TabBarIcon";
import { TabScreens } from "./TabScreens";
import { TabStackScreens } from "./TabStackScreens";
import { Wrapper } from "./Wrapper";

// Otherwise tabs that aren't open would lie behind the open one, and be read aloud.
if (isBrowser) enableScreens();

const Tab = createBottomTabNavigator<ParamListBase>();

/**
 * Deleted entries don't count even if they were never read: of one read, one deleted and one
 * untouched entry, the result is 1. Returning the number instead of the filtered list avoids
 * handing out a new array each time.
 */
const useUnreadMessages = () =>
  useAppSelector(
    ({ inbox }) => inbox.entries.filter(({ read, deleted }) => !read && !deleted).length,
  );

/** The navigator's own button doesn't take the space bar. */
const BrowserTabButton = ({
  style,
  children,
  onPress,
  testID,
  "aria-selected": isSelected,
}: BottomTabBarButtonProps) => (
  <Touchable
    style={style as StyleProp<ViewStyle>}
    accessibilityRole="tab"
    aria-selected={isSelected}
    testID={testID}
    onPress={onPress}
  >
    {children}
  </Touchable>
);

/** Larger text needs also the space that the navigator leaves at a tab's sides. */
const labelStyles = StyleSheet.create({ label: { marginHorizontal: -5 } });

/**
 * The open tab shows in the colour on both platforms, and on iOS in bold type as well.
 */
const TabBarLabel = ({ title, focused }: { title: string; focused: boolean }) => {
  const { theme } = useTheme();

  return (
    <View style={labelStyles.label}>
      <Text
        categoryIOS={focused ? TextCategoryIOS.Caption1Bold : TextCategoryIOS.Caption1Regular}
        categoryAndroid={TextCategoryAndroid.LabelMedium}
        style={{ color: focused ? theme.colors.background.inversePrimary : INACTIVE_TAB_COLOR }}
        numberOfLines={1}
      >
        {title}
      </Text>
    </View>
  );
};

/**
 * The bar and icon styles are optional because iOS leaves them out, and the navigator's own
 * measures then apply.
 */
interface TabBarStyles {
  /**
   * The height grows by the same inset that the bottom padding takes up: an inset of 24 gives a
   * bar of 104, of which 80 stay usable.
   */
  bar?: ViewStyle;
  /**
   * Has to match the box in TabBarIcon, 64 wide and 32 high with a margin of gapXs below it;
   * change both together.
   */
  icon?: ViewStyle;
  badge: TextStyle;
}

const fontFamily = FontFamily.Heavy;
const stylesIOS: TabBarStyles = { badge: { fontFamily } };

/** iOS keeps the platform's own look. */
const createTabBarStyles = ({ spacing, safeAreaInsets }: StyleContext): TabBarStyles =>
  isIOS
    ? stylesIOS
    : {
        bar: {
          height: 80 + safeAreaInsets.bottom,
          paddingTop: spacing.gapM,
          paddingBottom: safeAreaInsets.bottom,
        },
        // The box around the icon, with the space below it.
        icon: { width: 64, height: 32 + spacing.gapXs },
        badge: { fontFamily, top: 0, end: 8 },
      };

export const TabNavigation = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createTabBarStyles);
  const unreadMessages = useUnreadMessages();

  // The badge relies on both false and 0 being falsy: three unread messages give 3 on the inbox
  // tab, while none, or another tab, gives undefined and so no badge.
  const createOptions = (name: TabScreen, title: string): BottomTabNavigationOptions => ({
    headerShown: false,
    title,
    tabBarLabel: ({ focused }) => <TabBarLabel title={title} focused={focused} />,
    // The navigator supplies focus, colour and size; only the tab has to be added.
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
        // Translated while drawing, so that the label in the bar and the header inside the tab
        // change together with the language.
        const title = t(`routes:${name}`);
        // A render function lets Wrapper receive more than the route and navigation that a
        // component would get. Wrapper itself remains the same component between draws, so the
        // tab's stack isn't lost when, say, the unread count changes.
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
