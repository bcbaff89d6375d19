/*
 * Sets the tour operator wizard on a form page and spreads the route's parameters into it, so
 * whoever opens the modal supplies its props.
 */
import { Container } from "@/ui/components/Container";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { TourOperator, type TourOperatorProps } from "./TourOperator";

export const AddTourOperatorBookingModal = ({
  route,
}: {
  route: { params: TourOperatorProps };
}) => (
  <Container style={useThemeAwareObject(createFormPageStyles).page}>
    <TourOperator {...route.params} />
  </Container>
);
