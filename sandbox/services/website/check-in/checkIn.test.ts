/*
 * Tests the check-in page through HTTP, together with the online check-in status, which has to
 * show the same result. The first test is one sequence, in which each step builds on the
 * passengers checked in before.
 */
import { createSandbox } from "../../../createSandbox";

/**
 * Each call has its own sandbox: requests through one result share their state, and a new call
 * starts afresh.
 */
const openTrip = (code: string, surname: string) => {
  const sandbox = createSandbox();
  const query = `surname=${encodeURIComponent(surname)}&id=${code}`;
  const page = `/website/eu/check-in?${query}`;
  return {
    read: async () => (await sandbox.request(page)).text(),
    checkIn: (...passengers: number[]) =>
      sandbox.request(page, { method: "POST", body: JSON.stringify({ passengers }) }),
    getStatus: async () => {
      const path = `/online-check-in/ocistatus?bookingReference=${code}&lastName=${encodeURIComponent(surname)}`;
      const { data } = await (await sandbox.request(path)).json();
      return data.passengers.map(({ legs }: { legs: { checkedIn: boolean }[] }) =>
        legs.map(({ checkedIn }) => checkedIn),
      );
    },
  };
};

test("chosen passengers are checked in for every service, and only for open flights", async () => {
  const { read, checkIn, getStatus } = openTrip("KXWQTB", "Bergström");
  // Passengers 2 and 3 can't go alone; 2 succeeds further down, once passenger 0 is checked in.
  expect((await checkIn(2, 3)).status).toBe(422);

  // No passenger has the index 99, so it is dropped and 0 is still checked in.
  const { checkinData } = await (await checkIn(0, 99)).json();
  expect(checkinData.map(({ passes }: { passes: object[] }) => passes.length)).toEqual([
    1, 0, 0, 0,
  ]);
  expect((await checkIn(2)).status).toBe(200);
  // One row for each passenger and one value for each leg: the second leg isn't open yet and stays
  // false.
  expect(await getStatus()).toEqual([
    [true, false],
    [false, false],
    [true, false],
    [false, false],
  ]);
  expect((await read()).match(/name="passenger" value="\d"/g)).toEqual([
    'name="passenger" value="1"',
    'name="passenger" value="3"',
  ]);
});

test("a check-in can end without a pass, and a wrong name finds nothing", async () => {
  // The check-in succeeds, but the list of passes is empty.
  const { checkinData } = await (await openTrip("CQYHZT", "Solheim").checkIn(0)).json();
  expect(checkinData).toMatchObject([{ firstName: "Ingrid", passes: [] }]);
  expect((await openTrip("CQYHZT", "Falk").checkIn(0)).status).toBe(404);
  expect(await openTrip("CQYHZT", "Falk").read()).toContain("Please check both entries");
});
