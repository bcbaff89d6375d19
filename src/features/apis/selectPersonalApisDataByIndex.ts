/*
 * Finds an entry by its paxRef, not its array position; gives undefined without a request or
 * match.
 */
import type { RootState } from "@/state/RootState";
import type { ApisInformation } from "./records/ApisSubmitRequest";

export const selectPersonalApisDataByIndex = (
  { apis }: Pick<RootState, "apis">,
  paxIndex: number,
): ApisInformation | undefined =>
  apis.submitRequest.data?.informations.find(({ paxRef }) => paxRef.paxIndex === paxIndex);
