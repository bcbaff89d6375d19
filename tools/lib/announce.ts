import { listTrips } from "../../sandbox";

export const announceTrips = () => {
  console.log("\nTrips you can add (booking code, last name, departure date):");
  for (const { bookingCode, lastName, departureDate, about } of listTrips()) {
    console.log(`  ${bookingCode}  ${lastName.padEnd(12)} ${departureDate}  ${about}`);
  }
};

/** Tells where the app runs and what to try in it. */
export const announce = (port: number) => {
  console.log(`ready at http://localhost:${port}`);
  announceTrips();
};
