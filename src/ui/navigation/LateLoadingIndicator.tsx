import { type ReactNode, useEffect, useState } from "react";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { ErrorView } from "@/ui/components/ErrorView";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";

/** Most screens arrive sooner than this; an indicator for them would only flash. */
const PATIENCE = 500;
const TIME_TO_LOAD = 4_000;

const useHasPassed = (milliseconds: number) => {
  const [hasPassed, setHasPassed] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);

  return hasPassed;
};

/** Stands in for a screen whose code is still being loaded; without a network that doesn't end by itself. */
export const LateLoadingIndicator = ({ header }: { header?: ReactNode }) => {
  const isLate = useHasPassed(PATIENCE);
  const isOutOfReach = useHasPassed(TIME_TO_LOAD);
  if (!isLate) return null;

  return (
    <>
      {header}
      {isOutOfReach ? (
        <ErrorView errorCode={QueryWithExtensionsErrorCode.Offline} />
      ) : (
        <LoadingIndicator />
      )}
    </>
  );
};
