import { addDays } from "date-fns/addDays";
import { set } from "date-fns/set";

const toTime = (text: string) => {
  const [hours = 0, minutes = 0] = text.split(":").map(Number);
  return { hours, minutes };
};

/** Two wall-clock times "HH:mm" as moments; an arrival before the departure is on the next day. */
export function getFlightTimes(date: Date, arrivalTime: string, departureTime: string) {
  const departure = toTime(departureTime);
  const arrival = toTime(arrivalTime);
  const isNextDay = arrival.hours * 60 + arrival.minutes < departure.hours * 60 + departure.minutes;
  return {
    departure: set(date, departure),
    arrival: set(isNextDay ? addDays(date, 1) : date, arrival),
  };
}
