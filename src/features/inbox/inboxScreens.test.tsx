import { CommonActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { getPermissionsAsync, requestPermissionsAsync } from "expo-notifications";
import { Alert } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { ModalScreen } from "@/navigation/routeNames";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import type { AppDispatch } from "@/state/RootState";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { getWelcomeInboxEntry } from "./getWelcomeInboxEntry";
import type { InboxEntry } from "./InboxEntry";
import { inboxSlice } from "./inboxSlice";
import { loadInboxMessages } from "./loadInboxMessages";
import { InboxMessageModal } from "./messages/InboxMessageModal";
import { InboxScreen } from "./messages/InboxScreen";
import { NotificationModal } from "./NotificationModal";
import { notificationSlice } from "./notificationSlice";

jest.mock("expo-notifications", () => ({
  AndroidImportance: { HIGH: 6 },
  IosAuthorizationStatus: { PROVISIONAL: 3, EPHEMERAL: 4 },
  setNotificationChannelAsync: async () => {},
  getDevicePushTokenAsync: async () => ({ data: "token-of-this-phone" }),
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
}));

const INBOX = "/api/notifications/v0/";

const Stack = createNativeStackNavigator();
const screens = {
  inbox: InboxScreen,
  [ModalScreen.InboxMessage]: InboxMessageModal,
  [ModalScreen.PushNotifications]: NotificationModal,
};

const openInbox = async () => {
  const sandbox = await connectSandbox();
  const store = configureStore({
    reducer: {
      inbox: inboxSlice.reducer,
      notifications: notificationSlice.reducer,
      system: systemSlice.reducer,
      ui: uiSlice.reducer,
    },
  });
  await renderScreen(
    store,
    <Stack.Navigator>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component as never} />
      ))}
    </Stack.Navigator>,
  );
  return {
    store,
    sandbox,
    push: (message: object) => sandbox.control("POST", "/push", message),
    load: () => act(() => (store.dispatch as AppDispatch)(loadInboxMessages())),
    takeReports: async () => {
      const requests = await sandbox.takeRequests();
      return requests.flatMap(({ method, path, body }) =>
        method === "PATCH" && path === INBOX ? [(body as { action: string }).action] : [],
      );
    },
  };
};

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
/** Its name begins with the time, that of its bin with what the bin does. */
const getCard = (title: string) =>
  screen.getByRole("button", { name: new RegExp(`^\\d.*${title}`) });
const getOpenRoute = () => navigationRef.getCurrentRoute()?.name;
const goBack = () => act(() => navigationRef.goBack());

beforeAll(() => languageReady);
beforeEach(async () => {
  await i18n.changeLanguage("en-GB");
  jest.spyOn(Alert, "alert").mockReturnValue();
});
afterEach(() => jest.restoreAllMocks());

test("a message opens in full, and is reported as read until the server knows", async () => {
  const { store, sandbox, push, load, takeReports } = await openInbox();
  expect(screen.getByText("You have 0 messages")).toBeOnTheScreen();
  await push({ title: "Gate", body: "Now B42" });
  await load();
  expect(screen.getByText("You have one message")).toBeOnTheScreen();

  const isRead = () => store.getState().inbox.entries[0]?.read;
  const open = async () => {
    await fireEvent.press(getCard("Gate"));
    expect(getOpenRoute()).toBe(ModalScreen.InboxMessage);
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    await goBack();
  };
  await sandbox.scriptAnswers({ path: INBOX, status: 500 });
  await open();
  expect(isRead()).toBe(false);
  await sandbox.scriptAnswers();
  await open();
  await waitFor(() => expect(isRead()).toBe(true));
  await open();
  expect(await takeReports()).toEqual(["READ", "READ"]);
  expect(screen.getByText("You have one message")).toBeOnTheScreen();
});

const pressBin = () =>
  fireEvent.press(
    screen.getByRole("button", { name: "Delete: First", includeHiddenElements: true }),
  );
const askScreenReader = () =>
  fireEvent(getCard("First"), "accessibilityAction", {
    nativeEvent: { actionName: "delete" },
  });

test.each([
  ["bin", "slow", pressBin, { delayMs: 300 }],
  ["screen reader", "failing", askScreenReader, { status: 500 }],
])("a message hidden by %s is gone for good: server %s", async (_way, _case, hideFirst, fault) => {
  const { sandbox, push, load, takeReports } = await openInbox();
  for (const title of ["First", "Second"]) await push({ title, body: "" });
  await load();
  await sandbox.scriptAnswers({ path: INBOX, method: "PATCH", ...fault });

  await hideFirst();
  await screen.findByText("You have one message");
  await waitFor(async () => expect(await takeReports()).toEqual(["HIDE"]));
  await load();
  expect(screen.getByText("You have one message")).toBeOnTheScreen();
});

test("the welcome message follows the language, from the list to its page", async () => {
  const { takeReports, load } = await openInbox();
  await load();
  expect(screen.getByText("It's you!")).toBeOnTheScreen();
  await act(() => i18n.changeLanguage("de-DE"));
  await fireEvent.press(getCard("Willkommen"));
  expect(screen.getByRole("header", { name: "Willkommen!" })).toBeOnTheScreen();
  expect(await takeReports()).toEqual([]);
});

test("a link leads out after a question; what can't be used isn't shown", async () => {
  const { push, load } = await openInbox();
  await push({ title: "Safe", body: "", code: "INAPIS", url: "https://skarvo.example/" });
  await push({ title: "Unsafe", body: "", code: "INACI", url: "javascript:alert(1)" });
  await push({ title: "None", body: "", code: "INACI" });
  await load();
  expect(screen.queryByRole("button", { name: "Check-in" })).toBeNull();

  await press("Add passenger information");
  expect(Alert.alert).toHaveBeenCalledWith(
    "This opens a web browser.",
    "Are you happy to continue?",
    expect.anything(),
  );
  expect(getOpenRoute()).toBe("inbox");
});

test("an unreadable time leaves its line empty", async () => {
  const { store } = await openInbox();
  const entry: InboxEntry = { ...getWelcomeInboxEntry(), timestamp: "soon" };
  await act(() =>
    store.dispatch(
      loadInboxMessages.fulfilled([entry], "", undefined, {
        welcomeEntry: entry,
        loadedAt: "",
      }),
    ),
  );
  expect(screen.getByText("It's you!")).toBeOnTheScreen();
  expect(screen.queryByText(/Invalid|soon/)).toBeNull();
});

test.each([
  ["granted before", async () => ({ granted: true }), 0, "settings saved"],
  ["refused", async () => ({ granted: false, canAskAgain: false }), 1, "turned off"],
  ["broken", () => Promise.reject(new Error("broken")), 1, "turned off"],
])("asks for notifications once: %s", async (_case, check, requests, outcome) => {
  jest.mocked(getPermissionsAsync).mockImplementation(check as never);
  jest
    .mocked(requestPermissionsAsync)
    .mockReset()
    .mockResolvedValue({ granted: false } as never);
  const { store } = await openInbox();
  await act(() => navigationRef.navigate(ModalScreen.PushNotifications as never));
  await press("Enable notifications");

  await waitFor(() => expect(getOpenRoute()).toBe("inbox"));
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(requests);
  const { notifications, ui } = store.getState();
  expect(notifications.asked).toBe(true);
  expect(JSON.stringify(ui)).toContain(outcome);
});

test("a link that leads elsewhere leaves the question open", async () => {
  const { store } = await openInbox();
  await act(() => navigationRef.navigate(ModalScreen.PushNotifications as never));
  await act(() =>
    navigationRef.dispatch(CommonActions.navigate("inbox", undefined, { pop: true })),
  );
  expect(getOpenRoute()).toBe("inbox");
  expect(store.getState().notifications.asked).toBe(false);
});

test("closing the question is an answer, without a banner", async () => {
  const { store } = await openInbox();
  await act(() => navigationRef.navigate(ModalScreen.PushNotifications as never));
  await goBack();
  expect(store.getState().notifications.asked).toBe(true);
  expect(JSON.stringify(store.getState().ui)).not.toContain("saved");
});
