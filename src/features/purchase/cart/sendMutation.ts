import { MutationObserver, type MutationOptions } from "@tanstack/react-query";
import { queryClient } from "@/services/backend/queryClient";

export type MutationHandlers<Answer> = Pick<
  MutationOptions<Answer, Error, void>,
  "onSuccess" | "onError"
>;

/**
 * Sends a change that belongs to no screen: it waits for a connection, and neither its ids nor its
 * handlers change or end with the screen that started it.
 */
export const sendMutation = <Answer>(
  mutationFn: () => Promise<Answer>,
  ...handlers: MutationHandlers<Answer>[]
): Promise<Answer> =>
  new MutationObserver<Answer, Error, void>(queryClient, {
    mutationFn,
    onSuccess: async (...details) => {
      for (const { onSuccess } of handlers) await onSuccess?.(...details);
    },
    onError: async (...details) => {
      for (const { onError } of handlers) await onError?.(...details);
    },
  }).mutate();
