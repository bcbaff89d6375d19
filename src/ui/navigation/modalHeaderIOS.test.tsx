/*
 * Checks the same hook as it behaves on iOS, where the stack's own header is used and the form's
 * options are laid over those from createFlowHeaderOptions. The platform module is mocked before
 * anything reads it, and each test pushes the form above a first screen, so that there is
 * something to go back to.
 */
import { StackActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { i18n, languageReady } from "@/i18n/i18n";
import { systemSlice } from "@/state/system/systemSlice";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import { createFlowHeaderOptions } from "./createFlowHeaderOptions";
import type { ModalHeaderOptions } from "./ModalHeaderOptions";
import { NavContainer } from "./NavContainer";
import { navigationRef } from "./navigationRef";
import { useAppNavigation } from "./useAppNavigation";
import { useModalHeader } from "./useModalHeader";

// The real module stays underneath, and just the values that tell the platforms apart are
// replaced. jest lifts this call above the imports, so modules that choose by platform while they
// load get the iOS values too.
jest.mock("@/services/platform/platform", () => ({
  ...jest.requireActual("@/services/platform/platform"),
  isIOS: true,
  isAndroid: false,
  testIdsCarryApplicationId: false,
  selectByPlatform: ({ ios }: { ios: unknown }) => ios,
}));

const Stack = createNativeStackNavigator();

/**
 * Stack-wide options; the form's title "Passenger" has to replace "Purchase".
 */
const flowHeader = { title: "Purchase", tintColor: "blue", testIDContext: "flow" };

const Form = ({ header }: { header: Partial<ModalHeaderOptions> }) => {
  useModalHeader({ title: "Passenger", navigation: useAppNavigation(), ...header });
  return <Text>form</Text>;
};

const openForm = async (header: Partial<ModalHeaderOptions>) => {
  await render(
    <Provider store={configureStore({ reducer: { system: systemSlice.reducer } })}>
      <NavContainer>
        <AnalyticsScreenProvider>
          <Stack.Navigator screenOptions={createFlowHeaderOptions(flowHeader)}>
            <Stack.Screen name="first">{() => <Text>first</Text>}</Stack.Screen>
            <Stack.Screen name="form">{() => <Form header={header} />}</Stack.Screen>
          </Stack.Navigator>
        </AnalyticsScreenProvider>
      </NavContainer>
    </Provider>,
  );
  await act(() => navigationRef.dispatch(StackActions.push("form")));
};

beforeAll(async () => {
  await languageReady;
  // The tests look for the English words "Back" and "Done", so the language is fixed here.
  await i18n.changeLanguage("en-GB");
});

test("the chevron goes back, whatever the form wants", async () => {
  const onBackPress = jest.fn();
  await openForm({ onBackPress });
  await fireEvent.press(screen.getByLabelText("Back"));
  // The back button may put its action off to the next frame, so one frame passes within `act`
  // before the checks.
  await act(() => new Promise(requestAnimationFrame));
  expect(screen.queryByText("form")).toBeNull();
  // Without a left title, `onBackPress` isn't tied to the chevron.
  expect(onBackPress).not.toHaveBeenCalled();
});

test("text buttons do what the form wants, and carry their titles' identifiers", async () => {
  const onBackPress = jest.fn();
  const onSavePress = jest.fn();
  await openForm({ onBackPress, onSavePress, leftButtonTitle: "Not  now" });
  // The identifier is made from the title in lower case, and the two spaces become one underscore:
  // "Not  now" gives not_now.
  await fireEvent.press(screen.getByTestId("modal_header_not_now_button"));
  await fireEvent.press(screen.getByTestId("modal_header_save_button"));
  expect(screen.getByText("Done")).toBeOnTheScreen();
  expect(screen.getByText("Passenger")).toBeOnTheScreen();
  // One call for each button, which also rules out that a press reaches both.
  expect([onBackPress, onSavePress].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test("a form can do without a left button", async () => {
  // Hiding wins over the title, and the stack's chevron must not take the empty place.
  await openForm({ hideLeftButton: true, leftButtonTitle: "Cancel" });
  expect(screen.queryByText("Cancel")).toBeNull();
  expect(screen.queryByLabelText("Back")).toBeNull();
});
