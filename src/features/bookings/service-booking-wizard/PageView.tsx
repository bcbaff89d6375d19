import { Children, isValidElement, type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { conceal } from "@/ui/components/accessibility";

interface PageViewProps {
  page: number;
  onPageShown?: () => void;
  children: ReactNode;
}

const styles = StyleSheet.create({ hidden: { display: "none" } });

/** Shows one of its children; the others keep their state. */
export const PageView = ({ page, onPageShown, children }: PageViewProps) => {
  const newestOnPageShown = useNewestRef(onPageShown);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is what has changed
  useEffect(() => {
    newestOnPageShown.current?.();
  }, [page, newestOnPageShown]);

  return Children.toArray(children).map((child, index) => (
    <View
      key={isValidElement(child) ? child.key : index}
      style={index !== page && styles.hidden}
      {...conceal(index !== page)}
    >
      {child}
    </View>
  ));
};
