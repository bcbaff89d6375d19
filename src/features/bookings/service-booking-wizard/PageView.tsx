import {
  Children,
  type ComponentRef,
  isValidElement,
  type ReactNode,
  useEffect,
  useRef,
  useState,
} from "react";
import { StyleSheet, View } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { focusScreenReader } from "@/services/platform/screenReader";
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

/** Shows one of its children; the others keep their state. A page that takes another's place gets the focus. */
export const PageView = ({ page, onPageShown, children }: PageViewProps) => {
  const newestOnPageShown = useNewestRef(onPageShown);
  const [restedPage, setRestedPage] = useState(page);

  const shownView = useRef<ComponentRef<typeof View>>(null);
  const lastPage = useRef(page);

  useEffect(() => {
    newestOnPageShown.current?.();
    if (page !== lastPage.current && shownView.current) focusScreenReader(shownView.current);
    lastPage.current = page;
    const timer = setTimeout(() => setRestedPage(page), REST_IN_MILLISECONDS);
    return () => clearTimeout(timer);
  }, [page, newestOnPageShown]);

  return Children.toArray(children).map((child, index) => (
    <View
      key={isValidElement(child) ? child.key : index}
      ref={index === page ? shownView : undefined}
      style={[index !== page && styles.hidden, restedPage !== page && styles.resting]}
      {...conceal(index !== page)}
    >
      {child}
    </View>
  ));
};
