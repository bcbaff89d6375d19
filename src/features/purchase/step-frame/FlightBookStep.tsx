/*
 * Frames the content of a purchase step: a Container without padding holds a StepPage, which gets
 * the headline, the subline and the children. The test IDs derive from one testID, and of these
 * the headline's can be replaced.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { Container } from "@/ui/components/Container";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { StepPage } from "@/ui/navigation/flow/StepPage";

interface FlightBookStepProps {
  headline: string;
  subline: string;
  /** The headline and the subline add their part to it. */
  testID: string;
  /**
   * Left out, it is generated from testID and "headline"; a given one is used unchanged.
   */
  headlineTestID?: string;
  onHeadlinePress?: () => void;
}

const { gapS, gapL, gapXl } = Tokens.spacing;

/**
 * The padding of 0 leaves the spacing to the styles of the page inside.
 */
const styles = StyleSheet.create({
  screen: { padding: 0 },
  content: { gap: gapL, paddingTop: gapXl },
  header: { gap: gapS, marginBottom: gapS },
});

/** The body of a purchase step: what it is about, and below that its cards. */
export const FlightBookStep = ({
  headline,
  subline,
  testID,
  headlineTestID = generateTestID([testID, "headline"]),
  onHeadlinePress,
  children,
}: PropsWithChildren<FlightBookStepProps>) => (
  <Container style={styles.screen} testID={generateTestID([testID])}>
    <StepPage
      title={headline}
      onTitlePress={onHeadlinePress}
      titleTestID={headlineTestID}
      subtitle={subline}
      subtitleTestID={generateTestID([testID, "subline"])}
      headerStyle={styles.header}
      contentContainerStyle={styles.content}
    >
      {children}
    </StepPage>
  </Container>
);
