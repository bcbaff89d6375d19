/*
 * Turns what the form holds into a cart update, with names trimmed and optional values left open
 * sent as null.
 */
import type { AcademicTitle, Gender, PaxTypeId } from "@/services/backend/cart/enumerations";
import type { UpdateCartPax } from "@/services/backend/cart/requestRecords";

export interface PassengerDetailsFormData {
  firstName: string;
  /** Has no field of its own. */
  middleName: string;
  lastName: string;
  gender?: Gender;
  title?: AcademicTitle;
  /** "yyyy-MM-dd" */
  dateOfBirth?: string;
}

interface PassengerDetails {
  /**
   * When missing, the key is left out of the update instead of being sent as null.
   */
  paxTypeId?: PaxTypeId;
  formData: PassengerDetailsFormData;
  /**
   * If false, the title is sent as null even when formData holds one.
   */
  isAdult: boolean;
}

/** What is null here, the cart service forgets. */
export const formDataToCartPax = ({
  paxTypeId,
  formData: { firstName, middleName, lastName, gender, dateOfBirth, title },
  isAdult,
}: PassengerDetails): UpdateCartPax => ({
  ...(paxTypeId && { paxTypeId }),
  firstName: firstName.trim(),
  middleName: middleName.trim() || null,
  lastName: lastName.trim(),
  gender: gender ?? null,
  dateOfBirth: dateOfBirth ?? null,
  title: (isAdult && title) || null,
});
