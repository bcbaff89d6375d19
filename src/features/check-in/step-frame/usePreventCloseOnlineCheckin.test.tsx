/*
 * Tests the hook that asks before a check-in is closed, in a real navigator and with a real store.
 * One small screen plays the check-in with steps of its own, another the form for personal data,
 * which has none. The tests open a screen, close it from the root and look at what is still drawn
 * and at what the mocked Alert.alert was given.
 */
import { CommonActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, screen } from "@testing-library/react-native";
import { Alert, Text } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { uiSlice } from "@/state/ui/uiSlice";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { createCheckInStore } from "../testing/createCheckInStore";
import { usePreventCloseOnlineCheckin } from "./usePreventCloseOnlineCheckin";

const Root = createNativeStackNavigator();
const Steps = createNativeStackNavigator();

const CheckIn = () => {
  usePreventCloseOnlineCheckin();
  return (
    <Steps.Navigator>
      <Steps.Screen name="first">{() => <Text>First step</Text>}</Steps.Screen>
      <Steps.Screen name="second">{() => <Text>Second step</Text>}</Steps.Screen>
    </Steps.Navigator>
  );
};

const PersonalData = () => {
  usePreventCloseOnlineCheckin();
  return <Text>Form</Text>;
};

const { setFinishedOnlineCheckin, setFinishedAddPersonalData } = uiSlice.actions;

const open = (name: string) => act(() => navigationRef.dispatch(CommonActions.navigate(name)));
/**
 * The target is the root navigator's key. A plain goBack would be taken by the inner stack, which
 * would go from the second step to the first and leave the check-in open.
 */
const close = () =>
  act(() =>
    navigationRef.dispatch({
      ...CommonActions.goBack(),
      target: navigationRef.getRootState()?.key,
    }),
  );

let store: ReturnType<typeof createCheckInStore>;
beforeEach(async () => {
  await languageReady;
  // The mock presses no button, so a close that was held back waits until a test calls onPress
  // itself.
  jest.spyOn(Alert, "alert").mockImplementation(() => {});
  store = createCheckInStore();
  await renderScreen(
    store,
    <Root.Navigator>
      <Root.Screen name="home">{() => <Text>Home</Text>}</Root.Screen>
      <Root.Screen name="online-check-in" component={CheckIn} />
      <Root.Screen name="add-personal-data" component={PersonalData} />
    </Root.Navigator>,
  );
});
afterEach(() => jest.restoreAllMocks());

/**
 * Reads title and buttons of the last alert and skips the message. If there was no alert, the
 * title is undefined and answer finds nothing.
 */
const takeQuestion = () => {
  const [title, , buttons = []] = jest.mocked(Alert.alert).mock.lastCall ?? [];
  return { title, answer: (text: string) => buttons.find((button) => button.text === text) };
};

test("the check-in asks from its second step on, and closes when told to", async () => {
  // With the first step alone there is one sub-route and the guard needs more than one, so this
  // close goes through.
  await open("online-check-in");
  await close();
  expect(screen.getByText("Home")).toBeOnTheScreen();
  expect(screen.queryByText("First step")).toBeNull();

  await open("online-check-in");
  await open("second");
  await close();
  expect(screen.getByText("Second step")).toBeOnTheScreen();
  const { title, answer } = takeQuestion();
  expect(title).toBe("Leave online check-in?");
  expect(answer("Continue")).toBeDefined();
  await act(() => answer("Leave")?.onPress?.());
  expect(screen.queryByText("Second step")).toBeNull();
  expect(Alert.alert).toHaveBeenCalledTimes(1);
});

test("nothing is asked once the data are sent, and the next time all is as at first", async () => {
  await open("online-check-in");
  await open("second");
  // Two steps are open here, so it is the flag alone that turns the guard off.
  await act(() => store.dispatch(setFinishedOnlineCheckin(true)));
  await close();
  expect(screen.queryByText("Second step")).toBeNull();
  // The unmount has set the flag back; otherwise the next check-in would close without a question.
  expect(store.getState().ui.preventCloseStates.finishedOnlineCheckin).toBe(false);

  await open("add-personal-data");
  await close();
  expect(screen.getByText("Form")).toBeOnTheScreen();
  expect(takeQuestion().title).toBe("Leave entry?");
  await act(() => store.dispatch(setFinishedAddPersonalData(true)));
  // The first close was held back and never answered, so the form is still there for this second
  // one.
  await close();
  expect(screen.queryByText("Form")).toBeNull();
  expect(store.getState().ui.preventCloseStates.finishedAddPersonalData).toBe(false);
  expect(Alert.alert).toHaveBeenCalledTimes(1);
});
