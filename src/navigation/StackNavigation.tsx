/*
 * Builds the app's outermost stack: the tab bar is its first screen, and cards and modals are
 * pushed over it. The screens come from route tables, and createScreenProps turns each row into a
 * screen with a translated title. Which rows are registered is decided anew at each draw, from a
 * feature toggle and isEnabledScreen, while the tables from the two getters stay as they were at
 * the first draw.
 */
import type { ParamListBase } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { TextStyle } from "react-native";
import { Feature, getRemoteFeatureToggle } from "@/config/featureSwitches";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import { isIOS, selectByPlatform } from "@/services/platform/platform";
import { useTheme } from "@/ui/design-system/theme";
import { TextCategoryStyleAndroid, TextCategoryStyleIOS } from "@/ui/design-system/typography";
import { drawWhenLoaded } from "@/ui/navigation/drawWhenLoaded";
import { ModalBackButton } from "@/ui/navigation/ModalBackButton";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { translatedBackButton } from "@/ui/navigation/translatedBackButton";
import { createScreenProps } from "./createScreenProps";
import { isEnabledScreen } from "./isEnabledScreen";
import {
  getApisStackScreens,
  getOtherStackScreens,
  ModalNavigators,
  ModalScreens,
} from "./rootScreens";
import { StackScreen } from "./routeNames";
import { TabNavigation } from "./TabNavigation";

const Stack = createNativeStackNavigator<ParamListBase>();

type HeaderTitleStyle = Pick<TextStyle, "fontFamily" | "fontSize" | "fontWeight"> & {
  color?: string;
};

/** What a navigator's header takes over from a text style. */
const extractNavigationHeaderTitleStyles = ({
  fontFamily,
  fontSize,
  fontWeight,
  color,
}: TextStyle): HeaderTitleStyle => ({
  ...(fontFamily !== undefined && { fontFamily }),
  ...(fontSize !== undefined && { fontSize }),
  ...(fontWeight !== undefined && { fontWeight }),
  ...(color !== undefined && { color: String(color) }),
});

/** The tab bar, and above it everything that covers it. */
export const StackNavigation = () => {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  // The getters are handed over uncalled, so React runs them for the first draw and keeps their
  // rows, with the same component references, through later draws.
  const [apisScreens] = useState(getApisStackScreens);
  const [otherScreens] = useState(getOtherStackScreens);
  // Its result isn't needed here, but the toggles below are read while drawing, so a screen can
  // come or go only when this component draws again.
  useRemoteConfigVersion();

  // The route name is also the key, so it has to be unique among this navigator's screens.
  const createScreen = (entry: RouteEntry) => (
    <Stack.Screen key={entry.name} {...createScreenProps(entry, t)} />
  );
  const titleStyle = selectByPlatform({
    ios: TextCategoryStyleIOS.headline,
    android: TextCategoryStyleAndroid["title-large"],
  });

  // The APIS screens come and go together with one toggle, the other screens are filtered one by
  // one, and both modal groups are registered unfiltered.
  return (
    <Stack.Navigator
      initialRouteName={StackScreen.TabNavigation}
      screenLayout={drawWhenLoaded}
      screenOptions={{
        ...translatedBackButton,
        presentation: "card",
        headerShadowVisible: isIOS,
        headerTitleStyle: extractNavigationHeaderTitleStyles({
          ...titleStyle,
          color: colors.content.primary,
        }),
      }}
    >
      <Stack.Screen
        name={StackScreen.TabNavigation}
        component={TabNavigation}
        options={{ headerShown: false }}
      />
      {getRemoteFeatureToggle(Feature.APIS) && apisScreens.map(createScreen)}
      {otherScreens.filter(isEnabledScreen).map(createScreen)}
      <Stack.Group screenOptions={{ presentation: "modal", headerShown: false }}>
        {ModalNavigators.map(createScreen)}
      </Stack.Group>
      <Stack.Group
        screenOptions={{
          presentation: "modal",
          // Set for this group alone: the modal group before it hides its header, so a button
          // there would not be seen.
          headerLeft: () => <ModalBackButton tintColor={colors.color.border.focus} />,
        }}
      >
        {ModalScreens.map(createScreen)}
      </Stack.Group>
    </Stack.Navigator>
  );
};
