/*
 * Keeps the state of the form for a mock booking and offers the ways to change it. Dates are drawn
 * after the first render; later changes are merged into the form.
 */
import { addDays } from "date-fns/addDays";
import { useEffect, useState } from "react";
import { fakeDigits, fakeMoment } from "./fakeValues";

interface BookingForm {
  outboundDate?: Date;
  inboundDate?: Date;
  paxCount: string;
  bookingRef: string;
}

const createForm = (): BookingForm => ({ paxCount: "1", bookingRef: fakeDigits(7) });

const shuffle = (isOneWay: boolean) => {
  const now = new Date();
  const outboundDate = fakeMoment(now, addDays(now, 1));
  // No inboundDate key here, so merging leaves the form's own value, which toggleOneWay has
  // already cleared.
  if (isOneWay) return { outboundDate };
  return { outboundDate, inboundDate: fakeMoment(outboundDate, addDays(outboundDate, 6)) };
};

export const useBookingForm = () => {
  const [form, setForm] = useState(createForm);
  const [isOneWay, setIsOneWay] = useState(false);

  const change = (changes: Partial<BookingForm>) => setForm((old) => ({ ...old, ...changes }));

  // Not from the start: a date field reports the day that it begins with, and the time would be lost.
  useEffect(() => setForm((old) => ({ ...old, ...shuffle(false) })), []);

  return {
    form,
    isOneWay,
    change,
    shuffleDates: () => change(shuffle(isOneWay)),
    toggleOneWay: () => {
      // The explicit undefined overwrites the old date. Switching back leaves it empty until one
      // is chosen or drawn.
      if (!isOneWay) change({ inboundDate: undefined });
      setIsOneWay(!isOneWay);
    },
  };
};
