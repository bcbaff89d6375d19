/*
 * Describes a stored search and recognises one among unknown values.
 */
import { isRecord } from "@/common/isRecord";
import type { FlightSearchSelectedData } from "./FlightSearchSelectedData";

export interface RecentSearch {
  data: FlightSearchSelectedData;
  _id: string;
  _createdAt: string;
  _updatedAt: string;
}

/**
 * Looks at the id and both airport lists only; empty lists pass too.
 */
export function isRecentSearch(value: unknown): value is RecentSearch {
  return (
    isRecord(value) &&
    typeof value._id === "string" &&
    isRecord(value.data) &&
    Array.isArray(value.data.origins) &&
    Array.isArray(value.data.destinations)
  );
}
