import { useEffect, useRef } from "react";

/** For actions that end later: whoever has left the screen by then mustn't be taken anywhere. */
export const useIsOpen = () => {
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
};
