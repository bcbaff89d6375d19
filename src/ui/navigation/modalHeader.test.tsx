/*
 * Runs useModalHeader inside a real native stack and checks its buttons, texts and shadow as they
 * are drawn. Each test opens the form through navigationRef, presses or scrolls, and then looks at
 * which screen is left or how often a callback ran. The app's language is shared between the
 * tests, and one of them changes it.
 */
import { StackActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { ScrollView, StyleSheet, Text } from "react-native";
import { Provider } from "react-redux";
import { i18n, languageReady } from "@/i18n/i18n";
import { systemSlice } from "@/state/system/systemSlice";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import type { ModalHeaderOptions } from "./ModalHeaderOptions";
import { NavContainer } from "./NavContainer";
import { navigationRef } from "./navigationRef";
import { useAppNavigation } from "./useAppNavigation";
import { useModalHeader } from "./useModalHeader";

const Stack = createNativeStackNavigator();

const Form = ({ header }: { header: Partial<ModalHeaderOptions> }) => {
  // `header` is spread last, so a test can replace the title as well as add callbacks.
  const navigation = useAppNavigation();
  const { handleScroll } = useModalHeader({ title: "Passenger", navigation, ...header });
  return <ScrollView testID="form" onScroll={handleScroll} />;
};

/** A modal form two steps above the first screen, so that going back twice would show. */
const openForm = async (header: Partial<ModalHeaderOptions> = {}) => {
  await render(
    <Provider store={configureStore({ reducer: { system: systemSlice.reducer } })}>
      <NavContainer>
        <AnalyticsScreenProvider>
          <Stack.Navigator>
            <Stack.Screen name="first">{() => <Text>first</Text>}</Stack.Screen>
            <Stack.Screen name="second">{() => <Text>second</Text>}</Stack.Screen>
            <Stack.Screen name="form">{() => <Form header={header} />}</Stack.Screen>
          </Stack.Navigator>
        </AnalyticsScreenProvider>
      </NavContainer>
    </Provider>,
  );
  // Each push is drawn before the next, which leaves first, second, form on the stack.
  await act(() => navigationRef.dispatch(StackActions.push("second")));
  await act(() => navigationRef.dispatch(StackActions.push("form")));
};

beforeAll(() => languageReady);

test("the arrow goes back one step", async () => {
  await openForm();
  expect(screen.getByTestId("android_header_title")).toHaveTextContent("Passenger");
  expect(screen.queryByTestId("header-save-button")).toBeNull();

  await fireEvent.press(screen.getByTestId("header-back-button"));
  expect(screen.queryByTestId("form")).toBeNull();
  // Going back twice would show "first" here.
  expect(screen.getByText("second")).toBeOnTheScreen();
});

test.each([undefined, "Cancel"])(
  "with an action of its own (left title %s) the arrow does just that, once",
  async (leftButtonTitle) => {
    // The mock doesn't navigate, so the form must still be there: a header that also went back by
    // itself would close it.
    const onBackPress = jest.fn();
    await openForm({ onBackPress, leftButtonTitle });
    await fireEvent.press(screen.getByTestId("header-back-button"));
    expect(onBackPress).toHaveBeenCalledTimes(1);
    expect(screen.getByTestId("form")).toBeOnTheScreen();
  },
);

test("the save button has the app's language, and rests while it is disabled", async () => {
  const onSavePress = jest.fn();
  await openForm({ onSavePress });
  // Changed while the form is open, so the labels must follow without the form being opened anew.
  await act(() => i18n.changeLanguage("de-DE"));
  expect(screen.getByTestId("header-back-button")).toHaveProp("accessibilityLabel", "Schließen");
  await fireEvent.press(screen.getByText("Speichern"));
  expect(onSavePress).toHaveBeenCalledTimes(1);
  // Both forms are reached through the one navigationRef, so the first tree goes before the second
  // is drawn.
  await screen.unmount();

  await openForm({ onSavePress, isSaveEnabled: false, rightButtonTitle: "Fertig" });
  await fireEvent.press(screen.getByText("Fertig"));
  expect(screen.getByTestId("header-save-button")).toBeDisabled();
  // Still the one call from the first form; the press on the disabled button adds none.
  expect(onSavePress).toHaveBeenCalledTimes(1);
});

test("the header casts a shadow only over scrolled content", async () => {
  await openForm();
  const elevationAt = async (y: number) => {
    await fireEvent.scroll(screen.getByTestId("form"), { nativeEvent: { contentOffset: { y } } });
    return StyleSheet.flatten(screen.getByTestId("modal_header").props.style).elevation;
  };
  // The entries are awaited in order: scrolled by 1 the elevation is 4, and back at 0 it must be
  // gone again.
  expect([await elevationAt(1), await elevationAt(0)]).toEqual([4, undefined]);
});
