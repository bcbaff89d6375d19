import { type ReactNode, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { useIsOnline } from "@/services/backend/queries/useIsOnline";
import { restart } from "@/services/platform/restart";
import { ErrorView } from "@/ui/components/ErrorView";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { useHasFailingLoads } from "./loadPersistently";

/** Most screens arrive sooner than this; an indicator for them would only flash. */
const PATIENCE = 500;
const TIME_TO_LOAD = 4_000;
/** Nobody is asked to begin anew with what is still on its way. */
const TIME_TO_LOAD_SLOWLY = 20_000;

const useHasPassed = (milliseconds: number) => {
  const [hasPassed, setHasPassed] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);

  return hasPassed;
};

/** The files of an older version may be gone from the server: then only the newest one helps. */
const Wait = ({ isOnline }: { isOnline: boolean }) => {
  const { t } = useTranslation();
  const isOutOfReach = useHasPassed(useHasFailingLoads() ? TIME_TO_LOAD : TIME_TO_LOAD_SLOWLY);

  if (!isOutOfReach) return <LoadingIndicator />;
  return isOnline ? (
    <ErrorView message={t("errorMessages:reload_body")} onTryAgain={restart} />
  ) : (
    <ErrorView errorCode={QueryWithExtensionsErrorCode.Offline} />
  );
};

/** Stands in for a screen whose code is still being loaded; without a network that doesn't end by itself. */
export const LateLoadingIndicator = ({ header }: { header?: ReactNode }) => {
  const isLate = useHasPassed(PATIENCE);
  const isOnline = useIsOnline();
  if (!isLate) return null;

  return (
    <>
      {header}
      <Wait key={String(isOnline)} isOnline={isOnline} />
    </>
  );
};
