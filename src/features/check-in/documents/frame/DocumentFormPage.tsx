import { type ReactNode, useEffect, useRef } from "react";
import { type ScrollViewInstance, StyleSheet, View } from "react-native";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import type { ModalHeaderOptions } from "@/ui/navigation/ModalHeaderOptions";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useModalHeader } from "@/ui/navigation/useModalHeader";
import { SaveProgress, type SaveProgressProps } from "./SaveProgress";

interface DocumentFormPageProps extends SaveProgressProps {
  /** The title, what the header's buttons do, and whether there is something to save. */
  header: Omit<ModalHeaderOptions, "navigation">;
  children: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
}

const createStyles = ({ safeAreaInsets, spacing: { gapL } }: StyleContext) =>
  StyleSheet.create({
    page: { flex: 1 },
    content: {
      flexGrow: 1,
      paddingTop: gapL,
      paddingBottom: gapL + safeAreaInsets.bottom,
      paddingLeft: gapL + safeAreaInsets.left,
      paddingRight: gapL + safeAreaInsets.right,
    },
  });

/** A form of a document modal. What becomes of saving it shows at its top. */
export const DocumentFormPage = ({
  header,
  children,
  footer,
  ...progress
}: DocumentFormPageProps) => {
  const { isMutationPending, errorCode } = progress;
  const styles = useThemeAwareObject(createStyles);
  const navigation = useAppNavigation();
  const scrollView = useRef<ScrollViewInstance>(null);
  const { handleScroll } = useModalHeader({ navigation, ...header });

  useEffect(() => {
    if (isMutationPending || errorCode) scrollView.current?.scrollTo({ y: 0 });
  }, [isMutationPending, errorCode]);

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView
        ref={scrollView}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      >
        <SaveProgress {...progress} />
        {children}
      </KeyboardAwareScrollView>
      {footer}
    </View>
  );
};
