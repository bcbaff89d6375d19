/*
 * Renders a step page with the props it is given and builds the test ID of the page's headline
 * from its own testID.
 */
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { StepPage, type StepPageProps } from "@/ui/navigation/flow/StepPage";

interface OnlineCheckInModalContainerProps extends Omit<StepPageProps, "titleTestID"> {
  testID?: string;
}

/** The body of every check-in step. */
export const OnlineCheckInModalContainer = ({
  testID,
  ...page
}: OnlineCheckInModalContainerProps) => (
  <StepPage {...page} titleTestID={generateTestID([testID, ElementID.headline])} />
);
