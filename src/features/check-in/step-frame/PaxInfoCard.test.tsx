/*
 * Renders the card for one passenger in four combinations of complete and read-only, and checks
 * the heading, the children and the buttons. Every button found is then pressed, to see that it
 * calls its own action and no other.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { PaxInfoCard } from "./PaxInfoCard";

beforeAll(() => languageReady);

/**
 * Handed to the card in every case; a case's own "data" only says whether it should be visible.
 */
const data = <Text>Nationality: German</Text>;

// Read-only leaves no button at all, and incomplete data that can be edited is replaced by the
// button to add it.
test.each([
  { isRequiredInfoComplete: true, readOnly: false, data: true, buttons: ["Edit"] },
  { isRequiredInfoComplete: true, readOnly: true, data: true, buttons: [] },
  { isRequiredInfoComplete: false, readOnly: true, data: true, buttons: [] },
  { isRequiredInfoComplete: false, readOnly: false, data: false, buttons: ["Add data"] },
])("complete: $isRequiredInfoComplete, read-only: $readOnly", async (state) => {
  const actions = { onEditPress: jest.fn(), onAddPress: jest.fn() };
  await render(
    <PaxInfoCard {...state} {...actions} title="Ann Sample" id="1" addButtonLabel="Add data">
      {data}
    </PaxInfoCard>,
  );

  expect(screen.getByRole("header", { name: "Ann Sample" })).toBeOnTheScreen();
  expect(screen.queryByText("Nationality: German") !== null).toBe(state.data);
  const buttons = screen.queryAllByRole("button");
  expect(buttons.map(({ props }) => props.accessibilityLabel)).toEqual(state.buttons);

  // Pressed one by one, so the counts below hold for all of them.
  for (const button of buttons) await fireEvent.press(button);
  expect(actions.onEditPress).toHaveBeenCalledTimes(state.buttons.includes("Edit") ? 1 : 0);
  expect(actions.onAddPress).toHaveBeenCalledTimes(state.buttons.includes("Add data") ? 1 : 0);
});
