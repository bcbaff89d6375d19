import { useRef } from "react";
import { normalizePhoneNumber, uncoverZeros } from "../phoneNumbers";

/** Two zeros, the first of which the field may have changed already. */
const TWO_ZEROS = /^(?:00|\+490)/;

/**
 * Normalises a phone number with every character typed. A first "0" at once becomes "+49", so that a
 * second one right after it is what makes "00" the beginning of another country's code. Whoever types
 * quickly is ahead of the answers: the next texts may still begin with the two zeros.
 */
export const useTypedPhoneNumber = () => {
  const isFromZero = useRef(false);

  return (typed: string): string => {
    const text = uncoverZeros(typed);
    const isInternational = isFromZero.current && TWO_ZEROS.test(text);
    isFromZero.current = text === "0" || isInternational;
    return isInternational ? text.replace(TWO_ZEROS, "+") : normalizePhoneNumber(text);
  };
};
