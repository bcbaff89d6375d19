/*
 * Walks through the field as a user does: open the sheet, search, choose, open again. Country
 * plays the form that holds the chosen code, and the small helpers read the field, the search box
 * and the rows on show. Rows are compared by code, which keeps the expectations short.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { useState } from "react";
import { i18n, languageReady } from "@/i18n/i18n";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { ListSelect, type ListSelectProps } from ".";

const countries = [
  { code: "DE", name: "Germany" },
  { code: "CH", name: "Switzerland" },
  { code: "CZ", name: "Czech Republic" },
  { code: "CI", name: "Côte d’Ivoire" },
];

/**
 * Keeps the code in state, so a choice comes back as value and the field can show its name.
 */
const Country = (props: Partial<ListSelectProps>) => {
  const [code, setCode] = useState(props.value);
  return (
    <ListSelect
      {...props}
      label="Country"
      searchableContent={countries}
      value={code}
      onSelect={setCode}
      testID="country"
    />
  );
};
const getValue = () => screen.getByTestId("country_text_input", { includeHiddenElements: true });
const open = () => userEvent.press(screen.getByTestId("country"));
const getSearchField = () =>
  screen.getByTestId(generateTestID(["list_select", "search_input"]) ?? "");
/**
 * Goes through the countries in their own order, so it tells which rows are shown but not how they
 * are sorted.
 */
const listRows = () => countries.filter(({ name }) => screen.queryByText(name)).map((c) => c.code);

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

test("finds by name and code, chooses, and keeps the term for the next opening", async () => {
  // No country has this code, so the field shows the code itself.
  await render(<Country value="XX" />);
  expect(getValue()).toHaveDisplayValue("XX");

  await open();
  expect(listRows()).toEqual(["DE", "CH", "CZ", "CI"]);
  // Typed without the circumflex, the term still finds "Côte d’Ivoire".
  await userEvent.type(getSearchField(), "cote");
  expect(listRows()).toEqual(["CI"]);
  await userEvent.clear(getSearchField());
  // Case doesn't matter, and the two rows match in different ways: Switzerland by its code CH,
  // Czech Republic by the "ch" in its name.
  await userEvent.type(getSearchField(), "cH");
  expect(listRows()).toEqual(["CH", "CZ"]);
  await userEvent.press(screen.getByText("Switzerland"));
  expect(getValue()).toHaveDisplayValue("Switzerland");

  await open();
  expect(getSearchField()).toHaveDisplayValue("cH");
  // Typing adds to the term that was kept, which makes it "cHx".
  await userEvent.type(getSearchField(), "x");
  expect(listRows()).toEqual([]);
  expect(screen.getByText(/no results for/)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole("button", { name: "Done" }));
  expect(screen.queryByText(/no results for/)).toBeNull();
});

// The press is the same as in the test above; with either property no row may appear.
test.each([{ readOnly: true }, { disabled: true }])("doesn't open with %j", async (props) => {
  await render(<Country {...props} />);
  await open();
  expect(listRows()).toEqual([]);
});
