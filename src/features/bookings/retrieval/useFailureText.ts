/*
 * Turns a failed booking search into a translated sentence, or undefined while there is no
 * failure.
 */
import { useTranslation } from "react-i18next";
import { patterns } from "@/ui/forms/patterns";
import { BookingLoadErrorMessage } from "../records/BookingLoadError";

export interface RetrievalFailure {
  /** The searched code. */
  bookingRef: string;
  /** A text key or the server's own words, which are never shown. */
  message: string;
}

export const useFailureText = (failure: RetrievalFailure | undefined) => {
  const { t, i18n } = useTranslation();
  if (!failure) return undefined;
  const { BOOKING_NOT_FOUND } = BookingLoadErrorMessage;
  const isUnknown = failure.message === BOOKING_NOT_FOUND;
  // A code that wasn't found but has the form of a flight number gets a hint of its own.
  if (isUnknown && patterns.flightNumber.pattern.test(failure.bookingRef)) {
    return t("general:booking_retrieval_flightnumber_error");
  }
  const key = `general:${failure.message}`;
  // An unknown key or an empty translation falls back to the not-found text.
  return (i18n.exists(key) && t(key)) || t(`general:${BOOKING_NOT_FOUND}`);
};
