/*
 * Compares the age of a query's data with a limit on focus and returns the query unchanged.
 */
import { useFocusEffect } from "@react-navigation/native";
import type { UseQueryResult } from "@tanstack/react-query";
import { useCallback } from "react";

import { useNewestRef } from "@/common/hooks/useNewestRef";

/** Fetches again when the screen gains focus with data older than `maximumAge` milliseconds. */
export function useHookWithFocusEffect<
  Query extends Pick<UseQueryResult, "dataUpdatedAt" | "refetch">,
>(query: Query, maximumAge: number): Query {
  const newestQuery = useNewestRef(query);
  useFocusEffect(
    useCallback(() => {
      // Read through the ref, so that a new query object on a later render doesn't run the effect
      // again while the screen has focus.
      const { dataUpdatedAt, refetch } = newestQuery.current;
      if (dataUpdatedAt !== 0 && Date.now() - dataUpdatedAt > maximumAge) {
        void refetch();
      }
    }, [newestQuery, maximumAge]),
  );
  return query;
}
