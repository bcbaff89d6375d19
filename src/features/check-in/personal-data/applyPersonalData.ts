import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { isPaxInfant } from "../passengers/passengerRules";

interface PersonalDataEntry {
  /** The passenger whose form it is. */
  edited: DeliveryPax;
  email: string;
  phoneNumber: string;
  /** Codes of three letters; left out where the form doesn't ask. */
  countries: Pick<DeliveryPax, "nationality" | "countryOfResidence">;
}

/** Contact data may count for everybody but infants, countries only for the one whose form it is. */
export const applyPersonalData = (
  passenger: DeliveryPax,
  { edited, email, phoneNumber, countries }: PersonalDataEntry,
): DeliveryPax => ({
  ...passenger,
  ...(passenger.id === edited.id && countries),
  ...(!isPaxInfant(passenger) &&
    !isPaxInfant(edited) && { contactEmailAddress: email, contactPhoneNumber: phoneNumber }),
});
