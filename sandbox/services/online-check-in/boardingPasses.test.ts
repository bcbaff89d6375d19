/*
 * Tests the boarding passes from the request by booking reference and name to the files that the
 * passes link to. It also checks how the passes differ from the check-in summary once a gate has
 * changed.
 */
import type { BoardingPassPassenger } from "../../../src/features/boarding-passes/BoardingPassPassenger";
import { createSandbox } from "../../createSandbox";

/**
 * Hands back the sandbox with the passengers, so that later requests go to the same one.
 */
const loadPasses = async (bookingReference: string, name: string) => {
  const sandbox = createSandbox();
  const body = JSON.stringify({ bookingReference, name, departureDate: "" });
  const path = "/online-check-in/boardingPass/skarvoAppBoardingPassesData";
  const { checkinData } = await (await sandbox.request(path, { method: "POST", body })).json();
  const passengers: BoardingPassPassenger[] = checkinData;
  return { sandbox, passengers };
};

test("each pass tells its own flight, cabin and marks, and has a file that tells the same", async () => {
  const { sandbox, passengers } = await loadPasses("MRQHTS", "Lindholm");
  // Checks only the fields named here, but the arrays must match in length: three passengers with
  // two passes each.
  expect(passengers).toMatchObject([
    {
      passes: [
        { compartment: "ECONOMY", gate: expect.any(String), ovhb: "" },
        { compartment: "PREMIUM ECONOMY", gate: null, ovhb: "14", prio: true },
      ],
    },
    { passes: [{ standbyPriorityCode: "Y" }, { standbyPriorityCode: "Y" }] },
    { passes: [{ tsaPreFlag: "tsa" }, { tsaPreFlag: "tsa" }] },
  ]);

  const passes = passengers.flatMap((passenger) => passenger.passes ?? []);
  // Three passengers with two passes make six links, and none may be shared.
  expect(new Set(passes.map(({ pkPass }) => pkPass)).size).toBe(6);
  for (const { pkPass = "", barCodeStream } of passes) {
    const answer = await sandbox.request(`${pkPass}?service=android`);
    expect(answer.headers.get("content-type")).toBe("application/vnd.apple.pkpass");
    // The code can be found in the raw answer because the archive stores its files uncompressed.
    expect(await answer.text()).toContain(JSON.stringify(barCodeStream));
  }
  // One letter too many in a valid path must not find a file.
  expect((await sandbox.request(`${passes[0]?.pkPass}x`)).status).toBe(404);
});

test("a gate that changes after the check-in is told by the summary, not by the passes", async () => {
  const { sandbox, passengers } = await loadPasses("VJTMPE", "Lindqvist");
  const [pass] = passengers[0]?.passes ?? [];
  const trips = await (await sandbox.request("/sandbox/trips")).json();
  // The date comes from the sandbox's own trip, so that the query fits the flight without a fixed
  // date.
  const { departureDate } = trips.find(({ name }: { name: string }) => name === "checked-in");
  const leg = { marketingCarrier: "QV", flightNumber: "1662", departureDate, airportCode: "HAM" };
  const answer = await sandbox.request(`/api/checkin/v0/summaries?${new URLSearchParams(leg)}`);
  const { data } = await answer.json();
  // The pass keeps gate A17 from the check-in, while the summary already tells C04.
  expect([pass?.gate, data.flightLegInformation.gate]).toEqual(["A17", "C04"]);
});
