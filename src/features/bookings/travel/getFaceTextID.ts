/*
 * Builds the test IDs for texts on a card's face, under the component name FlightSummaryItem.
 */
import { getTestIDforComponent } from "@/ui/design-system/testIdentifiers";

export const getFaceTextID = (testID: string) =>
  getTestIDforComponent({ type: "text", component: "FlightSummaryItem", testID });
