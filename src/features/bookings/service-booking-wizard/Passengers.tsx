/*
 * Collects the passengers of a booking, with one mounted form for each. The rules for moving
 * between forms live in passengerPages, whose functions return a new state that is set here. The
 * parent hears of the passengers only once all are complete.
 */
import { useState } from "react";
import type { ServiceBookingPassenger } from "../records/ServiceBooking";
import { PAXDetails } from "./PAXDetails";
import { PageView } from "./PageView";
import {
  addPassenger,
  firstPassengerPage,
  getCompletePassengers,
  removePassenger,
  showPreviousPassenger,
  storePassenger,
} from "./passengerPages";

interface PassengersProps {
  onUpdate: (passengers: ServiceBookingPassenger[]) => void;
  onBack: () => void;
  onPageShown: () => void;
}

/** One form for each passenger, shown one at a time. */
export const Passengers = ({ onUpdate, onBack, onPageShown }: PassengersProps) => {
  const [state, setState] = useState(firstPassengerPage);

  // Both states are needed: the one before tells whether the last form was submitted, the new one
  // whether somebody is still missing.
  const store = (passenger: ServiceBookingPassenger) => {
    const stored = storePassenger(state, passenger);
    setState(stored);
    const passengers = getCompletePassengers(state, stored);
    if (passengers) onUpdate(passengers);
  };

  // Keyed by id, not by index, so removing a passenger in the middle leaves the later forms their
  // own input.
  return (
    <PageView page={state.shown} onPageShown={onPageShown}>
      {state.pages.map(({ id }, index) => (
        <PAXDetails
          key={id}
          onUpdate={store}
          addPax={(passenger) => setState(addPassenger(storePassenger(state, passenger)))}
          backAction={index === 0 ? onBack : () => setState(showPreviousPassenger(state))}
          onRemove={index === 0 ? undefined : () => setState(removePassenger(state))}
        />
      ))}
    </PageView>
  );
};
