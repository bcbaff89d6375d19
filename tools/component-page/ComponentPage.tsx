/*
 * Shows the app's components in the browser, section by section, inside the providers that supply
 * store, theme, queries and tracking. The address picks the first section and language, and two
 * rows of links in the bar change them afterwards. Rendering waits for the fonts, translations and
 * remote configuration, then for the language and its reference texts. A section's name is its
 * link's label, its heading and the value that selects it.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider as StoreProvider } from "react-redux";
import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { i18n, languageReady } from "@/i18n/i18n";
import { loadReferenceTexts } from "@/i18n/loadTexts";
import { queryClient } from "@/services/backend/queryClient";
import { store } from "@/state/store";
import { SheetHost } from "@/ui/components/BottomSheet";
import { Text } from "@/ui/components/Text";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import { loadFonts } from "@/ui/design-system/fonts/loadFonts";
import { DEFAULT_LIGHT_THEME, ThemeProvider } from "@/ui/design-system/theme";
import { Tokens } from "@/ui/design-system/tokens";
import { sections } from "./sections";

/**
 * The first is the default when the address names no language.
 */
const languages = ["en-GB", "de-DE"];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Tokens.background.primary },
  bar: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Tokens.spacing.gapL,
    padding: Tokens.spacing.gapL,
    borderBottomWidth: 1,
    borderColor: Tokens.border.neutral,
  },
  section: { padding: Tokens.spacing.gapL },
});

/** `?section=<name>` shows one section alone, `?language=de-DE` starts in German. */
const address = new URLSearchParams(globalThis.location?.search);

/**
 * Both rows of the bar use this. The names are React keys too, so they mustn't repeat within a
 * row.
 */
const Links = ({ names, shown, onPress }: LinksProps) =>
  names.map((name) => (
    <Pressable key={name} role="button" onPress={() => onPress(name)}>
      <Text categoryAndroid="title-small" status={name === shown ? "regular" : "secondary"}>
        {name}
      </Text>
    </Pressable>
  ));

interface LinksProps {
  names: string[];
  shown?: string;
  onPress: (name: string) => void;
}

export const ComponentPage = () => {
  const [isReady, setIsReady] = useState(false);
  // Read from the address on the first render only; pressing a link doesn't change the address. A
  // name that no section has leaves the space below the bar empty.
  const [shown, setShown] = useState(address.get("section") ?? "all");
  // The result isn't needed, but the hook renders the page again after a change of language, and
  // that moves the highlight to the new i18n.language.
  useTranslation();

  useEffect(() => {
    const language = address.get("language") ?? languages[0];
    // The order matters: the language can change only once i18n is set up, and the reference texts
    // load after that change. If a step rejects, isReady stays false and the page stays blank.
    void Promise.all([loadFonts(), languageReady, fetchRemoteConfigValues()])
      .then(() => i18n.changeLanguage(language))
      .then(loadReferenceTexts)
      .then(() => setIsReady(true));
  }, []);

  if (!isReady) return null;

  return (
    <SafeAreaProvider>
      <StoreProvider store={store}>
        <ThemeProvider initial={DEFAULT_LIGHT_THEME}>
          <View style={styles.page}>
            <QueryClientProvider client={queryClient}>
              <AnalyticsScreenProvider>
                <View style={styles.bar}>
                  <Links names={languages} shown={i18n.language} onPress={i18n.changeLanguage} />
                  <Links
                    names={["all", ...sections.map(({ name }) => name)]}
                    shown={shown}
                    onPress={setShown}
                  />
                </View>
                <ScrollView>
                  {sections
                    .filter(({ name }) => shown === "all" || shown === name)
                    .map(({ name, Section }) => (
                      <View key={name} style={styles.section}>
                        <Text role="heading" categoryAndroid="headline-medium" spacing="gapM">
                          {name}
                        </Text>
                        <Section />
                      </View>
                    ))}
                </ScrollView>
                <SheetHost />
              </AnalyticsScreenProvider>
            </QueryClientProvider>
          </View>
        </ThemeProvider>
      </StoreProvider>
    </SafeAreaProvider>
  );
};
