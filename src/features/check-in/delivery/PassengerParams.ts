/** Everything in a document modal is about one passenger of one delivery. */
export interface PassengerParams {
  deliveryId: string;
  paxId: string;
}
