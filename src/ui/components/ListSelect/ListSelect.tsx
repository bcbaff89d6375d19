/*
 * Joins a form field with a bottom sheet that holds the searchable list. Pressing the field
 * presents the sheet, and choosing a row hands its code to onSelect and dismisses the sheet. The
 * choice itself isn't stored here: the field changes only once the parent passes the new code back
 * as value. What is kept here is the last search term.
 */
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import type { StyleProp, ViewStyle } from "react-native";
import { type BottomSheetHandle, BottomSheetWithChildren } from "../BottomSheet";
import { ChoiceField } from "../ChoiceField";
import type { SearchableEntry } from "./filterEntries";
import { ListSelectContent } from "./ListSelectContent";

export interface ListSelectProps {
  searchableContent: SearchableEntry[];
  /** The chosen code. */
  value?: string;
  onSelect: (code: string) => void;
  label?: string;
  placeholder?: string;
  error?: string;
  disabled?: boolean;
  readOnly?: boolean;
  testID?: string;
  headerStyle?: StyleProp<ViewStyle>;
  identityTag?: string;
}

/**
 * Stands outside the component so that the sheet gets the same array on each render.
 */
const snapPoints = ["90%"];

/** A form field for one entry of a long list, which can be searched. */
export const ListSelect = ({
  searchableContent,
  value,
  onSelect,
  label,
  headerStyle,
  identityTag: _identityTag,
  ...field
}: ListSelectProps) => {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetHandle>(null);
  // A ref, since nothing drawn here depends on it: the content writes to it on each keystroke
  // without rendering the field again.
  const lastTerm = useRef("");
  // Undefined when no entry has the code. The field then falls back to the raw value, so "XX"
  // shows as "XX".
  const chosenEntry = searchableContent.find(({ code }) => code === value);

  return (
    <>
      <ChoiceField
        {...field}
        label={label || t("general:msg_please_enter")}
        value={chosenEntry?.name ?? value}
        rightIcon="ChevronUpDown"
        onOpen={() => sheet.current?.present()}
      />
      <BottomSheetWithChildren ref={sheet} snapPoints={snapPoints} enableDynamicSizing={false}>
        <ListSelectContent
          entries={searchableContent}
          onSelect={(code) => {
            onSelect(code);
            sheet.current?.dismiss();
          }}
          label={label}
          lastTerm={lastTerm}
          headerStyle={headerStyle}
        />
      </BottomSheetWithChildren>
    </>
  );
};
