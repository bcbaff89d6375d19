import { ActionSheetProvider, type ActionSheetProviderRef } from "@expo/react-native-action-sheet";
import { createRef } from "react";
import { View } from "react-native";

export const shownActionSheet = createRef<ActionSheetProviderRef>();

// Without a size it lies in nobody's way; the sheet has a window of its own.
const unseen = { position: "absolute" } as const;

/**
 * Has its place beside the app. Around the app, each sheet that opens or closes would make Android
 * move all native views.
 */
export const ActionSheetHost = () => (
  <View style={unseen}>
    <ActionSheetProvider ref={shownActionSheet}>
      <View />
    </ActionSheetProvider>
  </View>
);
