/*
 * Lists the values of LanguageCode as rows of which the chosen one is checked. A press goes to
 * choose from useLanguageChoice, and the language that this hook gives back decides which row has
 * the tick.
 */
import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet } from "react-native";
import { LanguageCode } from "@/i18n/languages";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { ChoiceBox } from "./ChoiceBox";
import { useLanguageChoice } from "./useLanguageChoice";

/**
 * Gives both the rows and the total, so that a row's "index of total" fits the list.
 */
const languages = Object.values(LanguageCode);

const styles = StyleSheet.create({ fill: { flex: 1 } });

export const CountrySelectScreen = () => {
  const { t } = useTranslation();
  // May already be the language just pressed while its texts are still loading, so the tick moves
  // at once.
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
