import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { useIsStillOpen } from "@/ui/navigation/useIsStillOpen";

/**
 * Cleans up behind a passenger who has gone back from the calling screen, with the header's button or the
 * device's. Whoever closes the whole search gives everything up there.
 */
export const useAfterGoingBack = (cleanUp: () => void) => {
  const navigation = useNavigation();
  const isStillOpen = useIsStillOpen();
  const newestCleanUp = useNewestRef(cleanUp);

  useEffect(
    () => () => {
      const isSearchOpen = navigation.getParent()?.isFocused() ?? true;
      if (isSearchOpen && !isStillOpen()) newestCleanUp.current();
    },
    [navigation, isStillOpen, newestCleanUp],
  );
};
