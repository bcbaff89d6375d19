import type { BookingPax } from "@/features/bookings";
import type { ApisInformation } from "./ApisSubmitRequest";

/** Whether the passport data are there. */
export const hasApisDocsCompleted = (information: ApisInformation): boolean =>
  Boolean(
    information.travelDocumentNumber &&
      information.travelDocumentExpirationDate &&
      information.travelDocumentIssueCountry &&
      information.travelDocumentType,
  );

/** Whether the first address in the United States is there. */
export const hasApisDocaCompleted = ({ firstNightAddress }: ApisInformation): boolean =>
  Boolean(firstNightAddress);

/** Whether an entry holds all that is asked of its passenger. */
export const hasApisCompleted = (
  information: ApisInformation,
  { isDocs, isDoca }: Pick<BookingPax, "isDocs" | "isDoca">,
): boolean =>
  (!isDocs || hasApisDocsCompleted(information)) && (!isDoca || hasApisDocaCompleted(information));
