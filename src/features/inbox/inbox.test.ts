import { createHash } from "node:crypto";
import { configureStore } from "@reduxjs/toolkit";
import { waitFor } from "@testing-library/react-native";
import { languageReady } from "@/i18n/i18n";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { deviceMessaging } from "@/services/platform/deviceMessaging";
import { setCrashCollectionEnabled } from "@/services/platform/records";
import type { AppDispatch, RootState } from "@/state/RootState";
import { deleteInboxMessage, setInboxMessageAsRead } from "./inboxActions";
import { inboxSlice } from "./inboxSlice";
import { loadInboxMessages } from "./loadInboxMessages";
import { PNSTechnicalCode } from "./PNSTechnicalCode";
import { selectInboxMessages } from "./selectInboxMessages";
import { inboxNotificationToInboxEntry } from "./server/inboxNotificationToInboxEntry";

/** Without the digits and the length by which secrets are found in a text. */
const TOKEN = "secretDeviceToken";
const INBOX = "/api/notifications";

jest.mock("@/services/platform/deviceMessaging", () => ({
  deviceMessaging: { register: jest.fn(async () => {}), getToken: jest.fn(), subscribe: jest.fn() },
}));

const getToken = jest.mocked(deviceMessaging.getToken);

const createInbox = () => {
  const store = configureStore({ reducer: { inbox: inboxSlice.reducer } });
  const getState = store.getState as () => RootState;
  const dispatch = store.dispatch as AppDispatch;
  return {
    dispatch,
    load: () => dispatch(loadInboxMessages()),
    getEntries: () => getState().inbox.entries,
    getTitles: () => selectInboxMessages(getState()).map(({ title }) => title),
  };
};

const createNotification = (id: string, title: string, deliveryTime = "2026-01-01T10:00:00Z") => ({
  id,
  deliveryTime,
  notificationMessage: { title, body: "" },
});

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  await languageReady;
  sandbox = await connectSandbox();
});
beforeEach(async () => {
  getToken.mockResolvedValue(TOKEN);
  await sandbox.control("POST", "/reset");
});

const push = (title: string) => sandbox.control("POST", "/push", { title, body: "" });
const answerWith = (pushNotifications: unknown) =>
  sandbox.scriptAnswers({
    path: INBOX,
    body: { code: "200", message: "OK", data: { pushNotifications } },
  });

test.each([
  ["there is none", {}],
  ["the service fails", { status: 500 }],
  ["nobody answers", { drop: true }],
  ["the answer is no record", { body: "<html>" }],
])("an inbox without messages gets one welcome entry, also when %s", async (_case, fault) => {
  await sandbox.scriptAnswers(...(Object.keys(fault).length ? [{ path: INBOX, ...fault }] : []));
  const inbox = createInbox();
  await Promise.all([inbox.load(), inbox.load()]);
  expect(inbox.getEntries()).toMatchObject([{ id: -1, read: false, messageIsFromServer: false }]);

  await inbox.dispatch(setInboxMessageAsRead(-1));
  await inbox.dispatch(deleteInboxMessage(-1));
  expect(inbox.getEntries()).toMatchObject([{ id: -1, read: true, deleted: true }]);
  const changes = (await sandbox.takeRequests()).filter(({ method }) => method === "PATCH");
  expect(changes).toEqual([]);
});

test("without a push token the inbox stays empty", async () => {
  getToken.mockRejectedValue(new Error("not available"));
  const inbox = createInbox();
  expect(await inbox.load()).toMatchObject({ payload: "Push token not found" });
  expect(inbox.getEntries()).toEqual([]);
});

test("stores each message once, newest first, and leaves the known ones as they are", async () => {
  const inbox = createInbox();
  await answerWith([
    createNotification("1", "old", "2026-01-01T10:00:00Z"),
    createNotification("2", "new", "2026-01-02T10:00:00Z"),
    createNotification("2", "twin", "2026-01-03T10:00:00Z"),
  ]);
  await inbox.load();
  await answerWith([
    { ...createNotification("1", "changed"), readAt: "2026-01-04T10:00:00Z" },
    createNotification("3", "same time", "2026-01-01T10:00:00Z"),
  ]);
  await inbox.load();

  expect(inbox.getTitles()).toEqual(["new", "old", "same time"]);
  expect(inbox.getEntries().some(({ read }) => read)).toBe(false);
});

test.each([
  ["something else than a list", {}],
  ["no list", undefined],
])("%s rejects the whole load", async (_case, answer) => {
  const inbox = createInbox();
  await answerWith(answer);
  expect((await inbox.load()).type).toBe("inbox/loadInboxMessages/rejected");
  expect(inbox.getEntries()).toEqual([]);
});

test("a message that can't be read is left out, and of others only the field that can't", async () => {
  const inbox = createInbox();
  const { notificationMessage } = createNotification("", "half");
  await answerWith([
    { id: "1" },
    null,
    { id: "2", notificationMessage: { title: {}, body: null } },
    { id: "3", notificationMessage: { ...notificationMessage, body: { text: "?" }, payload: 7 } },
    createNotification("4", "good"),
  ]);
  await inbox.load();
  expect(inbox.getTitles().sort()).toEqual(["good", "half"]);
  expect(inbox.getEntries()[0]).toMatchObject({ id: "3", message: "" });
});

test("hiding counts here even when the server refuses, reading only when it agrees", async () => {
  const inbox = createInbox();
  await push("Gate");
  await push("Delay");
  await inbox.load();
  const [gate, delay] = inbox.getEntries();
  if (!gate || !delay) throw new Error("Messages are missing");

  await sandbox.scriptAnswers({ path: INBOX, method: "PATCH", status: 500 });
  const hiding = inbox.dispatch(deleteInboxMessage(gate.id));
  expect(inbox.getTitles()).toEqual(["Delay"]);
  await hiding;
  await inbox.dispatch(setInboxMessageAsRead(delay.id));
  expect(inbox.getEntries()).toMatchObject([{ deleted: true }, { read: false }]);

  await sandbox.scriptAnswers();
  await inbox.load();
  expect(inbox.getTitles()).toEqual(["Delay"]);
  await inbox.dispatch(setInboxMessageAsRead(delay.id));
  expect(inbox.getEntries()).toMatchObject([{ deleted: true }, { read: true }]);
});

test("a message that is hidden while the inbox is reset hides no other one", async () => {
  const inbox = createInbox();
  await push("Gate");
  await inbox.load();
  const hiding = inbox.dispatch(deleteInboxMessage(inbox.getEntries()[0]?.id ?? ""));
  inbox.dispatch(inboxSlice.actions.reset());
  const late = createNotification("late", "Late");
  const entry = inboxNotificationToInboxEntry(late);
  const meta = { welcomeEntry: entry, loadedAt: "" };
  inbox.dispatch(loadInboxMessages.fulfilled([entry], "", undefined, meta));
  await hiding;
  expect(inbox.getTitles()).toEqual(["Late"]);
});

test.each([
  [PNSTechnicalCode.INCI24, undefined, "Check-in"],
  [PNSTechnicalCode.INAPIS, undefined, "Add passenger information"],
  [PNSTechnicalCode.FCDLY, undefined, "Continue"],
  [PNSTechnicalCode.HRAIPH, undefined, undefined],
  [PNSTechnicalCode.HRAIPH, "https://skarvo.example", "Continue"],
  ["toString", "https://skarvo.example", "Continue"],
])("the code %s with the address %s labels the button %s", (code, url, buttonLabel) => {
  const { id, notificationMessage } = createNotification("1", "");
  const notification = {
    id,
    notificationMessage: { ...notificationMessage, payload: { code, url } },
  };
  expect(inboxNotificationToInboxEntry(notification)).toMatchObject({ buttonLabel });
});

test("no record holds the push token, only its digest", async () => {
  await setCrashCollectionEnabled(true);
  const inbox = createInbox();
  await push("Gate");
  await inbox.load();
  const id = inbox.getEntries()[0]?.id ?? "";
  for (const fault of [{ status: 500 }, { status: 201, body: { code: "1", data: {} } }]) {
    await sandbox.scriptAnswers({ path: INBOX, ...fault });
    await inbox.load();
    await inbox.dispatch(setInboxMessageAsRead(id));
  }

  const readRecords = async () => (await sandbox.control("GET", "/records")).text();
  await waitFor(
    async () => {
      const records = await readRecords();
      for (const name of ["loadMessageTable", "updateMessageTable", "wrong http status"]) {
        expect(records).toContain(name);
      }
    },
    { timeout: 4000 },
  );
  const records = await readRecords();
  expect(records).toContain("/api/notifications/v0/");
  expect(records).toContain(createHash("sha256").update(TOKEN).digest("hex"));
  expect(records).not.toContain(TOKEN);
});
