import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import type { useCart } from "../cart/useCart";

type CartQueries = Pick<ReturnType<typeof useCart>, "cartQuery" | "paymentOptionQuery">;

interface LoadFailureProps
  extends Pick<ComponentProps<typeof SomethingWentWrong>, "errorMessageKey"> {
  /** What the step can't do without. */
  queries: CartQueries[keyof CartQueries][];
}

const styles = StyleSheet.create({ banner: { marginHorizontal: 0 } });

/** Says in a purchase step that nothing came to show in it, with a way to try again. */
export const LoadFailure = ({ queries, errorMessageKey }: LoadFailureProps) => {
  const failed = queries.find(({ data, errorCode }) => errorCode && !data);
  return (
    failed && (
      <SomethingWentWrong
        size={ErrorViewSize.Small}
        errorCode={failed.errorCode}
        errorMessageKey={errorMessageKey}
        onTryAgain={failed.manuallyRefetch}
        isTryingAgain={failed.isManuallyRefetching}
        style={styles.banner}
      />
    )
  );
};
