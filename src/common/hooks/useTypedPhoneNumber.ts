import { useRef } from "react";
import { normalizePhoneNumber } from "../phoneNumbers";

/**
 * Normalises a phone number with every character typed. A first "0" at once becomes "+49", so that a
 * second one right after it is what makes "00" the beginning of another country's code.
 */
export const useTypedPhoneNumber = () => {
  const isFromZero = useRef(false);

  return (text: string): string => {
    const isSecondZero = isFromZero.current && text === "+490";
    isFromZero.current = text === "0";
    return isSecondZero ? "+" : normalizePhoneNumber(text);
  };
};
