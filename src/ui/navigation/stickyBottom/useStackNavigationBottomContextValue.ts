import { useMemo, useState } from "react";
import {
  type BottomInsets,
  NO_BOTTOM_INSETS,
  type StackNavigationBottomContextValue,
} from "./StackNavigationBottomContext";

export const useStackNavigationBottomContextValue = (): StackNavigationBottomContextValue => {
  const [bottomInsets, setBottomInsets] = useState<BottomInsets>(NO_BOTTOM_INSETS);
  return useMemo(() => ({ bottomInsets, setBottomInsets }), [bottomInsets]);
};
