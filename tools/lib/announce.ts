import { listTrips } from "../../sandbox";
import { findNetworkAddresses } from "./findNetworkAddresses";

export const announceTrips = () => {
  console.log("\nTrips you can add (booking code, last name, departure date):");
  for (const { bookingCode, lastName, departureDate, about } of listTrips()) {
    console.log(`  ${bookingCode}  ${lastName.padEnd(12)} ${departureDate}  ${about}`);
  }
};

/** Tells where the app runs, on this machine and for others in its networks, and what to try in it. */
export const announce = (port: number) => {
  console.log(`ready at http://localhost:${port}`);
  for (const address of findNetworkAddresses()) {
    console.log(`on other devices in the same network: http://${address}:${port}`);
  }
  announceTrips();
};
