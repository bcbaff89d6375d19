import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { SaveProgress, type SaveProgressProps } from "@/ui/navigation/flow/SaveProgress";
import { PassengerHeader } from "../../step-frame/PassengerHeader";

interface DocumentChoicePageProps extends SaveProgressProps {
  passengerName: string;
  /** The cards to choose from. */
  children: ReactNode;
}

const createStyles = ({ safeAreaInsets, spacing: { gapL, gapS } }: StyleContext) =>
  StyleSheet.create({
    content: {
      gap: gapL,
      paddingBottom: gapL + safeAreaInsets.bottom,
      paddingLeft: gapL + safeAreaInsets.left,
      paddingRight: gapL + safeAreaInsets.right,
    },
    cards: { gap: gapS },
  });

/** The first screen of a document modal that begins with a question; some answers are saved at once. */
export const DocumentChoicePage = ({
  passengerName,
  children,
  ...progress
}: DocumentChoicePageProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <SaveProgress {...progress} />
      <PassengerHeader passengerName={passengerName} />
      <View style={styles.cards}>{children}</View>
    </ScrollView>
  );
};
