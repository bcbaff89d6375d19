/*
 * Wraps a service's mutation so that its last call can be sent again by hand. Each call through
 * mutate is remembered, and a retry freezes the shown failure until it settles, while useFailure
 * derives the error code from what is shown.
 */
import type { MutateOptions, UseMutationResult } from "@tanstack/react-query";
import { useRef } from "react";

import { getBackendConnections } from "../connections";
import type { ServiceHooks, ServiceMutationOptions } from "../typed-client/createServiceHooks";
import type { Endpoints } from "../typed-client/defineEndpoints";
import type {
  ConfigArguments,
  MutationAlias,
  RequestBody,
  ResponseBody,
} from "../typed-client/requestTypes";
import { getHook } from "./getHook";
import { useErrorDuringRetry } from "./useErrorDuringRetry";
import { useFailure } from "./useFailure";

/** A service's mutation with a retry by hand and the class of its failure. */
export function useMutationWithExtensions<
  const E extends Endpoints,
  Alias extends MutationAlias<E>,
>(
  hooks: ServiceHooks<E>,
  alias: Alias,
  ...args: ConfigArguments<
    E[Alias],
    [options?: ServiceMutationOptions<ResponseBody<E[Alias]>, RequestBody<E[Alias]>>]
  >
) {
  type Body = RequestBody<E[Alias]>;
  type Answer = ResponseBody<E[Alias]>;
  type Options = MutateOptions<Answer, Error, Body>;

  const useServiceMutation = getHook(hooks, alias) as (
    ...args: unknown[]
  ) => UseMutationResult<Answer, Error, Body>;
  const mutation = useServiceMutation(...args);
  // A ref, since remembering a call needn't render anything.
  const lastCall = useRef<{ body: Body; options?: Options }>(undefined);
  const { startRetry, endRetry, ...shown } = useErrorDuringRetry(mutation.error);
  const failure = useFailure({
    ...shown,
    isPending: mutation.isPending,
    isPaused: mutation.isPaused,
  });

  function mutate(body: Body, options?: Options) {
    lastCall.current = { body, options };
    mutation.mutate(body, options);
  }

  /** Sends the last call again, with another body when one is given. */
  function manuallyRefetch(newBody?: Body) {
    // Without an earlier call there is no body to send.
    if (!lastCall.current) {
      return;
    }
    const { body, options } = lastCall.current;
    // Has to come before the mutation starts, which resets its error to null and would blank the
    // failure on the screen.
    startRetry();
    // The rejection ends in the second endRetry and so never surfaces as unhandled. Ending a retry
    // twice changes nothing.
    mutation
      .mutateAsync(newBody ?? body, {
        ...options,
        onError: (...details) => {
          getBackendConnections().showRetryFailedNotice();
          options?.onError?.(...details);
        },
        onSettled: (...details) => {
          endRetry();
          options?.onSettled?.(...details);
        },
      })
      // A newer call takes the handlers above out of service; the retry ends all the same.
      .then(endRetry, endRetry);
  }

  // The order matters: failure replaces the mutation's own error and isError, and this mutate
  // replaces the one that remembers nothing.
  return { ...mutation, ...failure, mutate, manuallyRefetch };
}
