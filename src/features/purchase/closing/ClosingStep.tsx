import { ScrollView, StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import type { ButtonProps } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { useStickyBottom } from "@/ui/navigation/stickyBottom";
import { FlightBookBottom } from "../step-frame/FlightBookBottom";

const { gapL, gapXl } = Tokens.spacing;

const styles = StyleSheet.create({
  page: { paddingVertical: gapXl, paddingHorizontal: gapL },
});

/** The steps after the payment stand in for what is still to come, in fixed English words. */
export const ClosingStep = ({
  heading,
  buttonProps,
}: {
  heading: string;
  buttonProps: readonly ButtonProps[];
}) => {
  useStickyBottom(<FlightBookBottom buttonProps={buttonProps} />);

  return (
    <Container style={styles.page}>
      {/* The last step has no header that would keep it below the status bar. */}
      <SafeAreaView edges={["top"]}>
        <ScrollView>
          <Text accessibilityRole="header">{heading}</Text>
        </ScrollView>
      </SafeAreaView>
    </Container>
  );
};
