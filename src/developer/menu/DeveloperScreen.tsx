/*
 * Draws the developer menu as a list with sections and gives the screen's header its own colours.
 * The rows come ready from the menu hook and are keyed by title, so titles must differ within a
 * section.
 */
import { useLayoutEffect, useRef } from "react";
import { ListWithSections } from "@/ui/components/List";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { tID } from "@/ui/design-system/testIdentifiers";
import { useTheme } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { renderSectionTitle } from "../renderSectionTitle";
import { useDeveloperMenu } from "./useDeveloperMenu";

/** More rows than the menu has: it is short enough to be drawn at once. */
const ROWS_AT_ONCE = 25;

/** The tools of staging builds. */
export const DeveloperScreen = () => {
  const navigation = useAppNavigation();
  // The ref keeps the theme of the first render. Toggling dark mode from this menu therefore
  // leaves the header's tint as it was, in keeping with its fixed background.
  const firstTheme = useRef(useTheme().theme);

  // A layout effect sets the header before the screen is painted.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerStyle: { backgroundColor: Primitives.color.brand.brand3 },
      headerTintColor: firstTheme.current.colors.content.inversePrimary,
    });
  }, [navigation]);

  return (
    <ListWithSections
      sections={useDeveloperMenu()}
      keyExtractor={({ title }) => title}
      renderSectionHeader={renderSectionTitle}
      renderItem={({ item: { key, ...row } }) => (
        <ListItemComponent {...row} testID={key && tID(key)} />
      )}
      initialNumToRender={ROWS_AT_ONCE}
    />
  );
};
