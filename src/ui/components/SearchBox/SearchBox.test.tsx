/*
 * Walks one search box through a whole session, each step building on the state the last one left.
 * The assertions look for English labels, so the language is set beforehand.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { i18n, languageReady } from "@/i18n/i18n";
import { SearchBox } from "./SearchBox";

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

/**
 * The search box shows the value it is given, so something has to hold it.
 */
const Search = ({ onBlur }: { onBlur?: () => void }) => {
  const [value, setValue] = useState("");
  return <SearchBox placeholder="Airport" value={value} onChangeText={setValue} onBlur={onBlur} />;
};

test("types, leaves, clears and cancels", async () => {
  const onBlur = jest.fn();
  await render(<Search onBlur={onBlur} />);
  const field = screen.getByPlaceholderText("Airport");
  // There is no focus event yet: the box starts out looking focused.
  expect(screen.getByLabelText("Clear text")).toBeOnTheScreen();

  await fireEvent(field, "focus", { nativeEvent: {} });
  await fireEvent(field, "blur", { nativeEvent: {} });
  expect(onBlur).toHaveBeenCalledTimes(1);
  // Empty and unfocused, the box loses its clear icon but keeps the cancel button.
  expect(screen.queryByLabelText("Clear text")).toBeNull();
  expect(screen.getByText("Cancel")).toBeOnTheScreen();

  await fireEvent.changeText(field, "Rom");
  await fireEvent.press(screen.getByLabelText("Clear text"));
  expect(field).toHaveProp("value", "");

  await fireEvent.changeText(field, "Rom");
  await fireEvent.press(screen.getByText("Cancel"));
  expect(field).toHaveProp("value", "");
  expect(screen.queryByText("Cancel")).toBeNull();

  // A cancelled box gets its button back with the next focus.
  await fireEvent(field, "focus", { nativeEvent: {} });
  expect(screen.getByText("Cancel")).toBeOnTheScreen();
});
