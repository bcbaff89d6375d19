import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { Container } from "@/ui/components/Container";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { StickyBottomAwareScrollView } from "@/ui/navigation/StickyBottomAwareScrollView";

interface FlightBookStepProps {
  headline: string;
  subline: string;
  /** The headline and the subline add their part to it. */
  testID: string;
  headlineTestID?: string;
  onHeadlinePress?: () => void;
}

const { gapS, gapL, gapXl } = Tokens.spacing;

const styles = StyleSheet.create({
  screen: { padding: 0 },
  content: { gap: gapL, paddingTop: gapXl, paddingHorizontal: gapL },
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
    <StickyBottomAwareScrollView contentContainerStyle={styles.content}>
      <View style={styles.header}>
        <Text
          categoryIOS={TextCategoryIOS.Title3}
          categoryAndroid={TextCategoryAndroid.TitleLarge}
          accessibilityRole="header"
          onPress={onHeadlinePress}
          testID={headlineTestID}
        >
          {headline}
        </Text>
        <Text
          categoryIOS={TextCategoryIOS.BodyRegular}
          categoryAndroid={TextCategoryAndroid.BodyLarge}
          status="secondary"
          testID={generateTestID([testID, "subline"])}
        >
          {subline}
        </Text>
      </View>
      {children}
    </StickyBottomAwareScrollView>
  </Container>
);
