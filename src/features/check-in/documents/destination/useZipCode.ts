import { useState } from "react";
import { sanitizeString } from "@/common/texts";
import { getRegulatoryAddressResidenceSchema } from "../../passengers/passengerSchemas";

/** Tells the message for a wrong zip code, or none, once it is checked. */
export const validateZipCode = async (
  zipCode: string,
  onResult: (message: string | undefined) => void,
): Promise<void> => {
  const { error } = await getRegulatoryAddressResidenceSchema().safeParseAsync({ zipCode });
  onResult(error?.issues[0]?.message);
};

/** The field's check runs when it changes; what is on file counts as right. */
export const useZipCode = (setZipCode: (zipCode: string) => void) => {
  const [zipCodeValidationError, setZipCodeValidationError] = useState<string>();
  return {
    zipCodeValidationError,
    changeZipCode: (text: string) => {
      const zipCode = sanitizeString(text);
      setZipCode(zipCode);
      void validateZipCode(zipCode, setZipCodeValidationError);
    },
  };
};
