import { useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";

/** Gives the function that tells, also once the calling screen is gone, whether its stack still holds it. */
export const useIsStillOpen = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(
    () => navigation.getState()?.routes.some((route) => route.key === key) ?? false,
    [navigation, key],
  );
};
