import { useState } from "react";
import { LinearTransition } from "react-native-reanimated";

const move = LinearTransition.duration(350);

/**
 * The layout animation for fields that make room when `cause` changes, and none before that: in a
 * browser it would run for every shift of the page, so that texts overlap while the form opens.
 */
export const useMoveAfterChange = (cause: unknown) => {
  const [first] = useState(cause);
  const [hasChanged, setHasChanged] = useState(false);
  // While drawing, so that the first change is animated, too.
  if (!hasChanged && cause !== first) setHasChanged(true);
  return hasChanged ? move : undefined;
};
