/*
 * Shows a title above a scrolling list of paragraphs, both taken from the route's parameters. The
 * title and the separator stand outside the ScrollView, so they stay in place while the paragraphs
 * move.
 */
import { Fragment } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { Container } from "./Container";
import { Separator } from "./Separator";
import { Spacer } from "./Spacer";
import { Text } from "./Text";

export interface GeneralMessageParams {
  /**
   * Required from whoever opens the route, as it is read without a fallback. An empty list leaves
   * the title above an empty scroll area.
   */
  message: { title: string; messages: string[] };
}

/**
 * The bottom space belongs to the scrolled content, not to the page: paragraphs can run down to
 * the screen's edge, yet the last one can be scrolled clear of the inset. With an inset of 34 the
 * padding is gapXxl plus 34.
 */
const createStyles = ({ colors, spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    page: { paddingBottom: 0, backgroundColor: colors.content.inversePrimary },
    messages: { paddingBottom: spacing.gapXxl + safeAreaInsets.bottom },
    heading: { flexDirection: "row" },
  });

/** The screen of the route "general-message". */
export const GeneralMessageModal = ({ route }: { route: { params: GeneralMessageParams } }) => {
  const styles = useThemeAwareObject(createStyles);
  const { title, messages } = route.params.message;

  return (
    <Container style={styles.page}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" {...textLooks.title}>
          {title}
        </Text>
      </View>
      <Spacer />
      <Separator />
      <ScrollView contentContainerStyle={styles.messages}>
        <Spacer />
        {messages.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat, and a paragraph is its place
          <Fragment key={index}>
            <Text>{text}</Text>
            <Spacer />
          </Fragment>
        ))}
      </ScrollView>
    </Container>
  );
};
