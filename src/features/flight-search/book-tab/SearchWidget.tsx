import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { useAppWindow } from "@/services/platform/appWindow";
import { CachedImage } from "@/ui/components/CachedImage";
import { Tokens } from "@/ui/design-system/tokens";
import { RecentSearches } from "./RecentSearches";
import { SearchWidgetForm } from "./SearchWidgetForm";

/** On windows wider than high the picture would hide the form. */
const GREATEST_PART_OF_WINDOW = 0.45;

const styles = StyleSheet.create({
  // Keeps its height while the picture is being looked up.
  pictureRow: { marginHorizontal: "-10%", aspectRatio: 2 },
  picture: { flex: 1 },
  form: { marginTop: -60 },
  recentSearches: { marginTop: Tokens.spacing.gapXl },
});

/** The form that starts a search, over a picture that the airline may change. */
export const SearchWidget = () => {
  const { height } = useAppWindow();
  const [pictureUrl] = useState(() => getConfigValue(ConfigValues.SEARCH_WIDGET_BACKGROUND_URL));

  return (
    <View>
      <View style={[styles.pictureRow, { maxHeight: GREATEST_PART_OF_WINDOW * height }]}>
        <CachedImage
          externalUrl={pictureUrl}
          defaultSource="skarvo_09102_wide_1_1"
          style={styles.picture}
        />
      </View>
      <SearchWidgetForm style={styles.form} />
      <RecentSearches style={styles.recentSearches} />
    </View>
  );
};
