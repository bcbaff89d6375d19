import { ActionSheetProvider, type ActionSheetProviderRef } from "@expo/react-native-action-sheet";
import { createRef, type ReactElement } from "react";
import { Keyboard, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { DialogButton } from "./dialog";

export interface ActionSheet {
  /** Stands above the buttons. */
  title?: string;
  /** For screen readers, when nothing but the buttons is shown. */
  label?: string;
  buttons: DialogButton[];
  isDark?: boolean;
}

const shownActionSheet = createRef<ActionSheetProviderRef>();

// Without a size it lies in nobody's way; the sheet has a window of its own.
const unseen = { position: "absolute" } as const;

/**
 * Has its place beside the app. Around the app, each sheet that opens or closes would make Android
 * move all native views.
 */
export const ActionSheetHost = (): ReactElement | null => (
  <View style={unseen}>
    <ActionSheetProvider ref={shownActionSheet}>
      <View />
    </ActionSheetProvider>
  </View>
);

/** iOS only needs to know that it's dark; the sheet that Android gets has its colours from here. */
const darkColors = { sheet: "#2b2b2b", text: "#ffffff", destructive: "#ff7679" };

const indexOfStyle = ({ buttons }: ActionSheet, style: string) => {
  const index = buttons.findIndex((button) => button.style === style);
  return index < 0 ? undefined : index;
};

/** Gives the function that lets the user choose from a few actions. */
export const useActionSheet = (): ((sheet: ActionSheet) => void) => {
  const { bottom: paddingBottom } = useSafeAreaInsets();

  return (sheet) => {
    const colors = sheet.isDark ? darkColors : undefined;
    Keyboard.dismiss();
    shownActionSheet.current?.showActionSheetWithOptions(
      {
        useModal: true,
        title: sheet.title,
        options: sheet.buttons.map(({ text }) => text),
        cancelButtonIndex: indexOfStyle(sheet, "cancel"),
        destructiveButtonIndex: indexOfStyle(sheet, "destructive"),
        userInterfaceStyle: sheet.isDark ? "dark" : "light",
        containerStyle: { paddingBottom, ...(colors && { backgroundColor: colors.sheet }) },
        titleTextStyle: colors && { color: colors.text },
        textStyle: colors && { color: colors.text },
        destructiveColor: colors?.destructive,
      },
      (index) => {
        if (index !== undefined) sheet.buttons[index]?.onPress?.();
      },
    );
  };
};
