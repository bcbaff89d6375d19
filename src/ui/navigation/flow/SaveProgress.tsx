import { StyleSheet, View } from "react-native";
import type { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { Tokens } from "@/ui/design-system/tokens";
import { ErrorViewSize, SomethingWentWrong } from "../SomethingWentWrong";

export interface SaveProgressProps {
  isMutationPending?: boolean;
  errorCode?: QueryWithExtensionsErrorCode;
  /** In place of the error class's own text. */
  errorMessage?: string;
  /** The group of texts that has one for each error class. */
  errorMessageKey?: string;
}

const { gapL } = Tokens.spacing;

const styles = StyleSheet.create({
  column: { gap: gapL },
  /** It brings margins of its own. */
  banner: { marginHorizontal: -gapL },
});

/**
 * At the top of a screen that saves: that it does, or why it couldn't. A write that waits for the
 * connection shows both.
 */
export const SaveProgress = ({
  isMutationPending,
  errorCode,
  errorMessage,
  errorMessageKey,
}: SaveProgressProps) =>
  (isMutationPending || errorCode) && (
    <View style={styles.column}>
      {isMutationPending && <LoadingIndicator />}
      {errorCode && (
        <View style={styles.banner}>
          <SomethingWentWrong
            size={ErrorViewSize.Small}
            errorCode={errorCode}
            errorMessageKey={errorMessageKey}
            message={errorMessage}
            hideButton
          />
        </View>
      )}
    </View>
  );
