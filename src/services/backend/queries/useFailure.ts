/*
 * Sorts the state of a query or mutation into the error, code and retry flag that screens read,
 * with being offline taking precedence over the error handed in.
 */
import { isAxiosError } from "axios";

import { REQUEST_TIMEOUT_ERROR_MESSAGE } from "@/common/constants";
import { useAppSelector } from "@/state/hooks";

import { TypedClientError } from "../typed-client/TypedClientError";
import { QueryWithExtensionsErrorCode } from "./QueryWithExtensionsErrorCode";

/**
 * One instance for all renders, so that effects depending on the error don't run again.
 */
const OFFLINE_ERROR = new TypedClientError("No internet connection");

interface Attempt {
  error: Error | null;
  isPending: boolean;
  isPaused: boolean;
  isManuallyRefetching: boolean;
}

/** What went wrong, as the screens tell it apart. */
export function useFailure({ error, isPending, isPaused, isManuallyRefetching }: Attempt) {
  const isOffline = useAppSelector(({ system }) => system.isOffline);
  const isError = error !== null;
  // Being offline alone isn't enough: a request that already has an answer or a failure isn't
  // pending and keeps its own result.
  if (isPending && isPaused && isOffline) {
    const errorCode = QueryWithExtensionsErrorCode.Offline;
    return { isError, error: OFFLINE_ERROR, errorCode, isManuallyRefetching: false };
  }
  return {
    isError,
    error,
    errorCode: error ? getErrorCode(error) : undefined,
    isManuallyRefetching,
  };
}

function getErrorCode(error: Error): QueryWithExtensionsErrorCode {
  // Both must hold, so another kind of error with the same text counts as Other.
  const isTimeout = isAxiosError(error) && error.message === REQUEST_TIMEOUT_ERROR_MESSAGE;
  return isTimeout ? QueryWithExtensionsErrorCode.Timeout : QueryWithExtensionsErrorCode.Other;
}
