import { Children, isValidElement, type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { conceal } from "@/ui/components/accessibility";

interface PageViewProps {
  page: number;
  onPageShown?: () => void;
  children: ReactNode;
}

/** A double press on a button must not press what the next page has in its place. */
const REST_IN_MILLISECONDS = 400;

const styles = StyleSheet.create({
  hidden: { display: "none" },
  resting: { pointerEvents: "none" },
});

/** Shows one of its children; the others keep their state. */
export const PageView = ({ page, onPageShown, children }: PageViewProps) => {
  const newestOnPageShown = useNewestRef(onPageShown);
  const [restedPage, setRestedPage] = useState(page);

  useEffect(() => {
    newestOnPageShown.current?.();
    const timer = setTimeout(() => setRestedPage(page), REST_IN_MILLISECONDS);
    return () => clearTimeout(timer);
  }, [page, newestOnPageShown]);

  return Children.toArray(children).map((child, index) => (
    <View
      key={isValidElement(child) ? child.key : index}
      style={[index !== page && styles.hidden, restedPage !== page && styles.resting]}
      {...conceal(index !== page)}
    >
      {child}
    </View>
  ));
};
