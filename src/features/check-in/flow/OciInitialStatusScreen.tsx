/*
 * Chooses between three views: a refusal with its reason, a loading indicator, or a failure that
 * can be tried again.
 */
import type { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { OnlineCheckInError } from "./OnlineCheckInError";
import type { BusinessErrorContent } from "./translateMessageCodeError";

interface OciInitialStatusScreenProps {
  isManuallyRefetching: boolean;
  manuallyRefetch: () => unknown;
  errorCode?: QueryWithExtensionsErrorCode;
  businessErrorContent?: BusinessErrorContent;
}

/** Stands in place of the steps until they can begin. */
export const OciInitialStatusScreen = ({
  isManuallyRefetching,
  manuallyRefetch,
  errorCode,
  businessErrorContent,
}: OciInitialStatusScreenProps) => {
  // The refusal comes first, so it wins even if an error code is set as well.
  if (businessErrorContent) return <OnlineCheckInError {...businessErrorContent} />;
  // With neither a refusal nor an error code, the search counts as still running. Only a real
  // error code reaches the view below.
  if (!errorCode) return <LoadingIndicator />;
  return (
    <SomethingWentWrong
      errorCode={errorCode}
      errorMessageKey="error_oci_checkin"
      onTryAgain={manuallyRefetch}
      isTryingAgain={isManuallyRefetching}
    />
  );
};
