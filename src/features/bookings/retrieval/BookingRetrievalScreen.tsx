/*
 * Wraps the booking form in a container with the themed page style; searching and navigating are
 * left to the form.
 */
import { Container } from "@/ui/components/Container";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { BookingForm } from "./BookingForm";

export const BookingRetrievalScreen = () => (
  <Container style={useThemeAwareObject(createFormPageStyles).page}>
    <BookingForm />
  </Container>
);
