/*
 * Builds the wallet file for one passenger's pass. The pass data becomes a JSON description, an
 * icon is read from disk, and both are hashed by their names in the archive. Those hashes form a
 * manifest, which joins the two entries in createArchive, and its result is what the caller gets.
 */
import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { join } from "node:path";
import live from "../../../settings/live.json";
import type { BoardingPassPassenger } from "../../../src/features/boarding-passes/BoardingPassPassenger";
import type { PassData } from "../../../src/features/boarding-passes/BoardingPassStorePassenger";
import { createArchive } from "./createArchive";

const icon = join(__dirname, "../../../assets/icon.png");

interface PassengerPass extends Pick<BoardingPassPassenger, "firstName" | "lastName"> {
  pass: PassData;
}

/**
 * An empty string turns into "--" just as null and undefined do, since the fallback is || and not
 * ??.
 */
const field = (key: string, label: string, value?: string | null) => ({
  key,
  label,
  value: value || "--",
});

/**
 * The serial number is the last segment of the pass's address, hence its file name. Without a
 * pkPass it is undefined, and JSON.stringify then leaves the key out.
 */
const describePass = ({ firstName, lastName, pass }: PassengerPass) => ({
  formatVersion: 1,
  passTypeIdentifier: `pass.${live.LIVE_APPLICATION_ID}`,
  serialNumber: pass.pkPass?.split("/").at(-1),
  teamIdentifier: "SANDBOX",
  organizationName: "Skarvo",
  description: `${pass.flight} ${pass.originAirportCode} - ${pass.destinationAirportCode}`,
  backgroundColor: "rgb(248, 172, 0)",
  foregroundColor: "rgb(17, 17, 17)",
  boardingPass: {
    transitType: "PKTransitTypeAir",
    headerFields: [field("gate", "Gate", pass.gate)],
    primaryFields: [
      field("origin", pass.departureTime ?? "", pass.originAirportCode),
      field("destination", pass.arrivalTime ?? "", pass.destinationAirportCode),
    ],
    secondaryFields: [field("passenger", "Passenger", `${firstName} ${lastName}`)],
    auxiliaryFields: [
      field("boarding", "Boarding", pass.boardingTime),
      field("flight", "Flight", pass.flight),
      field("seat", "Seat", pass.seat),
    ],
  },
  barcodes: [
    {
      format: "PKBarcodeFormatQR",
      message: pass.barCodeStream,
      messageEncoding: "iso-8859-1",
    },
  ],
});

/** The file behind a pass, without the signature that real wallets insist on. */
export const createPassFile = (passenger: PassengerPass) => {
  const files = {
    "pass.json": Buffer.from(JSON.stringify(describePass(passenger))),
    "icon.png": readFileSync(icon),
  };
  // The hashes are taken from the same buffers that go into the archive, so a new entry in files
  // gets its line in the manifest by itself. The manifest is added afterwards because it can't
  // contain its own hash.
  const hashes = Object.entries(files).map(([name, content]) => [
    name,
    createHash("sha1").update(content).digest("hex"),
  ]);
  return createArchive({
    ...files,
    "manifest.json": Buffer.from(JSON.stringify(Object.fromEntries(hashes))),
  });
};
