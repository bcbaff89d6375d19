import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";

const styles = StyleSheet.create({ specimen: { gap: 8, paddingVertical: 12 } });

/** A component in one of its states, with a line that says which. */
export const Specimen = ({ state, children }: PropsWithChildren<{ state: string }>) => (
  <View style={styles.specimen}>
    <Text status="secondary" categoryAndroid="body-small" categoryIOS="caption1-regular">
      {state}
    </Text>
    {children}
  </View>
);
