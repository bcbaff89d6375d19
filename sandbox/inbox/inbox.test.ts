/*
 * Checks the inbox through the sandbox's routes alone: messages are pushed, or caused by loading a
 * trip, and then read back. Each test creates its own sandbox and counts on an inbox that is empty
 * at the start. The helpers use the device token "phone" unless told otherwise, so another token
 * plays a second device.
 */
import { createSandbox } from "../createSandbox";

type Sandbox = ReturnType<typeof createSandbox>;

const send = (sandbox: Sandbox, method: string, path: string, body: unknown) =>
  sandbox.request(path, {
    method,
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });

const load = async (sandbox: Sandbox, token = "phone") =>
  (await sandbox.request(`/api/notifications/v0/${token}`)).json();

const update = (sandbox: Sandbox, notificationId: string, action: string, token = "phone") =>
  send(sandbox, "PATCH", "/api/notifications/v0/", { notificationId, token, action });

test("keeps pushed messages, and for each device what was read and hidden", async () => {
  const sandbox = createSandbox();
  // An empty inbox is reported by the code in the body and null data, not by an empty list.
  expect(await load(sandbox)).toMatchObject({ code: "404", data: null });

  const details = { code: "HRAIPH", bookingReference: "71000001", url: "https://skarvo.example/" };
  await send(sandbox, "POST", "/sandbox/push", { title: "Gate", body: "Now B42", ...details });
  await send(sandbox, "POST", "/sandbox/push", { title: "Delay", body: "30 minutes" });
  const { code, data } = await load(sandbox);
  expect(code).toBe("200");
  // Extra fields such as the id are ignored here, but the number of messages and their order must
  // match.
  expect(data.pushNotifications).toMatchObject([
    { readAt: null, notificationMessage: { title: "Gate", body: "Now B42", payload: details } },
    { readAt: null, notificationMessage: { title: "Delay", body: "30 minutes" } },
  ]);

  const [gate, delay] = data.pushNotifications;
  // The pushes named no id, so it has to come from the loaded list.
  expect((await update(sandbox, gate.id, "HIDE")).status).toBe(200);
  expect((await update(sandbox, delay.id, "READ")).status).toBe(200);
  expect((await update(sandbox, "unknown", "READ")).status).toBe(404);
  expect((await load(sandbox)).data.pushNotifications).toMatchObject([
    { id: delay.id, readAt: expect.any(String) },
  ]);
  // These data were loaded before anything was marked, so equality means that the tablet still
  // sees both messages, unread.
  expect((await load(sandbox, "tablet")).data.pushNotifications).toEqual(data.pushNotifications);
});

test("tells once of a loaded trip whose check-in is open, with a way there", async () => {
  const sandbox = createSandbox();
  const trips = await (await sandbox.request("/sandbox/trips")).json();
  const loadTrip = (wanted: string) => {
    const trip = trips.find(({ name }: { name: string }) => name === wanted);
    const query = new URLSearchParams({
      bookingReference: trip.bookingCode,
      lastName: trip.lastName,
      departureDate: trip.departureDate,
      language: "de",
    });
    return sandbox.request(`/api/booking/v0/bookings?${query}`);
  };
  // Three loads, but one message expected: a trip without an open check-in leaves none, and
  // loading a trip again adds no copy.
  for (const name of ["one-way", "family", "family"]) await loadTrip(name);

  const { pushNotifications } = (await load(sandbox)).data;
  expect(pushNotifications).toHaveLength(1);
  const { title, payload } = pushNotifications[0].notificationMessage;
  expect(title).toBe("Der Check-in ist geöffnet");
  // Following the link in the same sandbox shows that its search parameters lead to the check-in
  // form.
  const page = await (await sandbox.request(payload.url)).text();
  expect(page).toContain('<form id="check-in">');
});
