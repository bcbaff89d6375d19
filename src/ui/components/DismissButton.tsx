/*
 * Draws a spaced button, labelled "done" unless told otherwise, that closes the surrounding bottom
 * sheet. It must be drawn inside one, as `useBottomSheet` throws elsewhere.
 */
import { useBottomSheet } from "@gorhom/bottom-sheet";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Tokens } from "@/ui/design-system/tokens";
import { Button, type ButtonProps } from "./Button";
import { Spacer } from "./Spacer";

const styles = StyleSheet.create({ foot: { marginHorizontal: Tokens.spacing.gapL } });

/** The button at the foot of a bottom sheet; closes the sheet that it lies in. */
export const DismissButton = ({
  label,
  type = "primary",
  ...props
}: Omit<ButtonProps, "label"> & { label?: string }) => {
  const { t } = useTranslation();
  const { close } = useBottomSheet();

  // An `onPress` from the caller replaces the closing, as the props are spread after it.
  return (
    <View style={styles.foot}>
      <Spacer size="gapL" />
      <Button
        onPress={() => close()}
        {...props}
        label={label ?? t("general:done")}
        type={type}
        identityTag="done"
      />
    </View>
  );
};
