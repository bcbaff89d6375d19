import { useEffect, useState } from "react";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";

/** Most screens arrive sooner than this; an indicator for them would only flash. */
const PATIENCE_IN_MILLISECONDS = 500;

export const LateLoadingIndicator = () => {
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_IN_MILLISECONDS);
    return () => clearTimeout(timer);
  }, []);

  return isLate ? <LoadingIndicator /> : null;
};
