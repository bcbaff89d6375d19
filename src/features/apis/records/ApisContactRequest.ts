export interface ApisContactDetails {
  email: string;
  phone: string;
  specificationRefused: boolean;
  /** Position in the booking's passenger list. */
  paxRef: { paxIndex: number };
  firstName: string;
  lastName: string;
}

/** Contact details of one booking's passengers. */
export interface ApisContactRequest {
  bookingReference: { reference: string };
  departureDate: string;
  detailsList: ApisContactDetails[];
}
