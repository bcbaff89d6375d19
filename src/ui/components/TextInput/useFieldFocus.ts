import { type ComponentRef, useRef, useState } from "react";
import type { BlurEvent, View } from "react-native";

/**
 * Whether the field has the focus. Its clear icon is there only while it has, so the focus counts as
 * kept when a keyboard user moves on to that icon.
 */
export const useFieldFocus = () => {
  const [isFocused, setIsFocused] = useState(false);
  const clearIcon = useRef<ComponentRef<typeof View>>(null);

  const handleBlur = ({ nativeEvent }: BlurEvent) => {
    const nextFocus = "relatedTarget" in nativeEvent ? nativeEvent.relatedTarget : null;
    if (!nextFocus || nextFocus !== clearIcon.current) setIsFocused(false);
  };

  return {
    isFocused,
    clearIcon,
    handleFocus: () => setIsFocused(true),
    handleBlur,
    handleClearIconBlur: () => setIsFocused(false),
  };
};
