/*
 * Shows the entries that match the search term as rows below a header with the search box, and a
 * dismiss button under the list. Typing goes from the header to search, which updates the term;
 * the term filters the entries, and pressing a row passes its code to onSelect. The term lives
 * twice, in state for this opening and in the lastTerm ref for the next one.
 */
import type { BottomSheetFlatListMethods } from "@gorhom/bottom-sheet";
import { type RefObject, useMemo, useRef, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { CustomBottomSheetFlatList } from "../BottomSheet";
import { DismissButton } from "../DismissButton";
import { dismissKeyboardOnDrag } from "../dismissKeyboardOnDrag";
import { ListItem } from "../List";
import { MarkupTranslatedText } from "../MarkupTranslatedText";
import { filterEntries, type SearchableEntry } from "./filterEntries";
import { ListSelectHeader } from "./ListSelectHeader";

interface ListSelectContentProps {
  entries: SearchableEntry[];
  onSelect: (code: string) => void;
  label?: string;
  /** Outlives the content, which begins with the term of its last opening. */
  lastTerm: RefObject<string>;
  headerStyle?: StyleProp<ViewStyle>;
}

/**
 * Where the device has no inset at the bottom, it is 0 and the button gets gapL as its margin.
 */
const createStyles = ({ colors: { border }, spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    separator: { height: 1, marginHorizontal: spacing.gapL, backgroundColor: border.neutral },
    noResults: { paddingHorizontal: spacing.gapL, paddingTop: spacing.gapL },
    dismissButton: { marginBottom: safeAreaInsets.bottom || spacing.gapL },
  });

/** Holds the term itself: one from outside would reach the sheet too late for fast typing. */
export const ListSelectContent = ({
  entries,
  onSelect,
  label,
  lastTerm,
  headerStyle,
}: ListSelectContentProps) => {
  const styles = useThemeAwareObject(createStyles);
  // The ref is read as a starting value only; a later change to it from outside wouldn't show
  // here.
  const [term, setTerm] = useState(lastTerm.current);
  // Filters again only for a new term or a new array, so a caller that builds its entries on each
  // render gets no use out of the memo.
  const matches = useMemo(() => filterEntries(entries, term), [entries, term]);

  const list = useRef<BottomSheetFlatListMethods>(null);

  // Both copies of the term have to change together, or the next opening would begin with an old
  // one. The list goes back to its top because the matches are new, and a position further down
  // would hide the first of them.
  const search = (newTerm: string) => {
    lastTerm.current = newTerm;
    setTerm(newTerm);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  // The header is passed as an element, not as an inline component, which would be a new type on
  // each render and make the search box lose its focus while typing. It counts as child 0 of the
  // list, which is the index that sticks. With "handled", a tap on a row chooses it at once even
  // while the keyboard is open.
  return (
    <>
      <CustomBottomSheetFlatList
        ref={list}
        data={matches}
        keyExtractor={({ code }, index) => code || String(index)}
        renderItem={({ item: { code, name }, index }) => (
          <ListItem index={index} item={{ label: name, onPress: () => onSelect(code) }} />
        )}
        ListHeaderComponent={
          <ListSelectHeader label={label} term={term} onChangeTerm={search} style={headerStyle} />
        }
        stickyHeaderIndices={[0]}
        seperatorStyle={styles.separator}
        ListEmptyComponent={
          <View style={styles.noResults}>
            <MarkupTranslatedText i18nKey="general:err_no_results" values={{ value: term }} />
          </View>
        }
        ListFooterComponent={<View />}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...dismissKeyboardOnDrag}
      />
      <DismissButton style={styles.dismissButton} />
    </>
  );
};
