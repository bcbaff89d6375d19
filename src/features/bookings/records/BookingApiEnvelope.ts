/** Body of every answer of the booking service. */
export interface BookingApiEnvelope<Data> {
  /** "200" means success. */
  code: string;
  message: string;
  data: Data;
}
