import { type ReactNode, useEffect, useRef } from "react";
import {
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { ROOM_BELOW_FIELD } from "@/ui/components/useRoomBelowField";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import type { ModalHeaderOptions } from "../ModalHeaderOptions";
import { useAppNavigation } from "../useAppNavigation";
import { useModalHeader } from "../useModalHeader";
import { SaveProgress, type SaveProgressProps } from "./SaveProgress";

interface FormPageProps extends SaveProgressProps {
  /** The title, what the header's buttons do, and whether there is something to save. */
  header: Omit<ModalHeaderOptions, "navigation">;
  children: ReactNode;
  /** Takes the place of the form while there is nothing to fill in yet. */
  cover?: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const createStyles = ({ safeAreaInsets, spacing: { gapL } }: StyleContext) =>
  StyleSheet.create({
    page: { flex: 1 },
    content: {
      flexGrow: 1,
      paddingTop: gapL,
      // The way on is in the header, so a form may end with a field.
      paddingBottom: ROOM_BELOW_FIELD + safeAreaInsets.bottom,
      paddingLeft: gapL + safeAreaInsets.left,
      paddingRight: gapL + safeAreaInsets.right,
    },
  });

/** A form over a flow. What becomes of saving it shows at its top. */
export const FormPage = ({
  header,
  children,
  cover,
  footer,
  contentStyle,
  testID,
  ...progress
}: FormPageProps) => {
  const { isMutationPending, errorCode } = progress;
  const styles = useThemeAwareObject(createStyles);
  const navigation = useAppNavigation();
  const scrollView = useRef<ScrollViewInstance>(null);
  const { handleScroll } = useModalHeader({ navigation, ...header });

  useEffect(() => {
    if (isMutationPending || errorCode) scrollView.current?.scrollTo({ y: 0 });
  }, [isMutationPending, errorCode]);

  if (cover) return cover;
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView
        ref={scrollView}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.content, contentStyle]}
        testID={testID}
      >
        <SaveProgress {...progress} />
        {children}
      </KeyboardAwareScrollView>
      {footer}
    </View>
  );
};
