/*
 * Lists a few pages of the website, with a field for a free address below them. Tapping an entry
 * or the button navigates to DeveloperCustomWebViewScreen with a title and an address. The listed
 * addresses come from getConfigValue, so they follow the environment chosen in a staging build.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { getBuildVariable } from "@/common/buildVariables";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import { StackScreen } from "@/navigation/routeNames";
import { useAppSelector } from "@/state/hooks";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { TextInput } from "@/ui/components/TextInput";
import { Tokens } from "@/ui/design-system/tokens";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

const CUSTOM_URL = "Custom URL";

const styles = StyleSheet.create({
  footer: { padding: Tokens.spacing.gapL },
  line: { flexDirection: "row", alignItems: "flex-end" },
  address: { flex: 1 },
});

/**
 * Called while drawing, so each drawing reads the configuration anew.
 */
const listPages = () => {
  const market = getSimpleLanguageCode(getCurrentLanguage());
  // Fills in <market> alone; a <lang> placeholder is left for the web view screen to replace.
  const read = (key: Parameters<typeof getConfigValue>[0]) =>
    getConfigValue(key).replace("<market>", market);
  return [
    { label: "OCI Login", url: read(ConfigValues.LINK_OCI_LOGIN) },
    { label: "MMB", url: read(ConfigValues.BASE_LINK_MMB) },
    {
      label: "QMA",
      url: getConfigValue(ConfigValues.BASE_URL) + read(ConfigValues.RELATIVE_LINK_SEARCH_AND_BOOK),
    },
  ];
};

export const DeveloperCustomWebViewSelectScreen = () => {
  const { navigate } = useAppNavigation();
  // The initializer function runs for the first drawing only, so later ones neither read the
  // setting again nor overwrite what was typed.
  const [customAddress, setCustomAddress] = useState(() =>
    getConfigValue(ConfigValues.WEBSITE_HOST),
  );
  // The build's own environment stands in as long as none has been selected.
  const environment = useAppSelector(
    ({ system }) => system.selectedEnvironment ?? getBuildVariable("ENV"),
  );

  const open = (title: string, url: string) =>
    navigate(StackScreen.DeveloperCustomWebViewScreen, { title, url });

  // The footer is passed as an element: an inline component would be a new type at each drawing,
  // and the field would lose its focus while typing. With "handled", a tap on a row or on the
  // button works at once while the keyboard is open. Labels are the list keys, so they must
  // differ.
  return (
    <FlatList
      data={listPages()}
      keyExtractor={({ label }) => label}
      renderItem={({ item: { label, url } }) => (
        <ListItemComponent title={label} onPress={() => open(`${label} (${environment})`, url)} />
      )}
      ItemSeparatorComponent={Separator}
      keyboardShouldPersistTaps="handled"
      ListFooterComponent={
        <View style={styles.footer}>
          <View style={styles.line}>
            <TextInput
              label={CUSTOM_URL}
              value={customAddress}
              onChangeText={setCustomAddress}
              autoComplete="url"
              autoCapitalize="none"
              autoCorrect={false}
              keyboardType="url"
              containerStyle={styles.address}
              identityTag={CUSTOM_URL}
            />
            <Spacer vertical />
            <ButtonWithClickLogging
              label="Go"
              onPress={() => open(CUSTOM_URL, customAddress)}
              identityTag="Go"
            />
          </View>
          <Spacer />
          <Text center>{`currently selected env: ${environment}`}</Text>
        </View>
      }
    />
  );
};
