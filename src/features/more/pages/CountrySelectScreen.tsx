/*
 * Shows the languages as a list with one ticked row and switches the app's language on a press.
 * The hook keeps the pressed language apart from the active one: the tick follows the press at
 * once, while the texts change when they are loaded. If loading fails, the tick returns to the
 * active language and the user is told.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet, View } from "react-native";
import { i18n } from "@/i18n/i18n";
import { LanguageCode } from "@/i18n/languages";
import { useGetCurrentLanguage } from "@/i18n/useGetCurrentLanguage";
import { logError } from "@/services/platform/logging";
import { Icon } from "@/ui/components/Icon";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { showToastOrAlert } from "@/ui/components/notices";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

/**
 * Read once, as the set is fixed; its order is that of the rows.
 */
const languages = Object.values(LanguageCode);

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** The language that the user has chosen last, which becomes active as soon as its texts are there. */
const useLanguageChoice = () => {
  const current = useGetCurrentLanguage();
  // Set only while a change is under way; undefined means that the active language counts.
  const [wanted, setWanted] = useState<LanguageCode>();

  const choose = async (language: LanguageCode) => {
    // Comes before the await, so the row is ticked without waiting for the texts.
    setWanted(language);
    try {
      await i18n.changeLanguage(language);
    } catch (error) {
      // The error ends here and is not thrown on, so the reset below also runs after a failure.
      logError({ functionName: "useLanguageChoice", error });
      showToastOrAlert({ message: i18n.t("errorMessages:no_connection_body_default") });
    }
    // Clears the wish only if it is still this call's own. If German is pressed and then English
    // while German loads, the end of the German call finds English and leaves it; the end of the
    // English call clears it.
    setWanted((newest) => (newest === language ? undefined : newest));
  };

  return [wanted ?? current, choose] as const;
};

/**
 * Both box and ticked set borderColor, so ticked has to follow box in the style array to win.
 */
const createBoxStyles = ({ colors: { border, content }, spacing }: StyleContext) =>
  StyleSheet.create({
    box: {
      alignItems: "center",
      justifyContent: "center",
      width: spacing.gapXxl,
      height: spacing.gapXxl,
      borderWidth: 1,
      borderRadius: spacing.radiusM,
      borderColor: border.primary,
    },
    ticked: { backgroundColor: content.positive, borderColor: border.positiveStrong },
    tick: { color: content.inversePrimary },
  });

/** Ticked beside the row that is chosen. */
const ChoiceBox = ({ isTicked }: { isTicked: boolean }) => {
  const boxStyles = useThemeAwareObject(createBoxStyles);

  return (
    <View style={[boxStyles.box, isTicked && boxStyles.ticked]}>
      {isTicked && <Icon name="Tick2" size={14} style={boxStyles.tick} />}
    </View>
  );
};

export const CountrySelectScreen = () => {
  const { t } = useTranslation();
  // One value decides both isChecked, which the row itself gets, and the drawn tick, so the two
  // can't disagree.
  const [chosen, choose] = useLanguageChoice();

  return (
    <FlatList
      data={languages}
      keyExtractor={(language) => language}
      renderItem={({ item: language, index }) => (
        <ListItemComponent
          title={t(`general:language_${language}`)}
          index={index + 1}
          total={languages.length}
          isChecked={language === chosen}
          endChildren={<ChoiceBox isTicked={language === chosen} />}
          onPress={() => choose(language)}
        />
      )}
      ListHeaderComponent={Spacer}
      ItemSeparatorComponent={Separator}
      style={styles.fill}
    />
  );
};
