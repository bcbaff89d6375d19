import { StyleSheet, View } from "react-native";
import type { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { Tokens } from "@/ui/design-system/tokens";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";

export interface SaveProgressProps {
  isMutationPending: boolean;
  errorCode: QueryWithExtensionsErrorCode | undefined;
  /** In place of the error class's own text. */
  errorMessage?: string;
}

const { gapL } = Tokens.spacing;

const styles = StyleSheet.create({
  /** It brings margins of its own. */
  banner: { marginHorizontal: -gapL },
  /** A write that waits for the connection shows both. */
  lowerBanner: { marginTop: gapL },
});

/** At the top of a screen that saves: that it does, or why it couldn't. */
export const SaveProgress = ({ isMutationPending, errorCode, errorMessage }: SaveProgressProps) => (
  <>
    {isMutationPending && <LoadingIndicator />}
    {errorCode && (
      <View style={[styles.banner, isMutationPending && styles.lowerBanner]}>
        <SomethingWentWrong
          size={ErrorViewSize.Small}
          errorCode={errorCode}
          message={errorMessage}
          hideButton
        />
      </View>
    )}
  </>
);
