import { useEffect, useState } from "react";
import { firstTextReady } from "./firstTextReady";

/** True when the first text can be drawn in its language and face. */
export const useFirstTextReady = () => {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    void firstTextReady.then(() => setIsReady(true));
  }, []);

  return isReady;
};
