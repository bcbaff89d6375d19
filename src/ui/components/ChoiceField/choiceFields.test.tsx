import { render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { i18n, languageReady } from "@/i18n/i18n";
import { DatePicker } from "../DatePicker";
import { ListSelect } from "../ListSelect";
import { PickerSelect } from "../PickerSelect";

jest.mock("@react-native-community/datetimepicker", () => ({
  __esModule: true,
  default: () => null,
}));

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

const texts = { label: "Field", error: "Wrong" };
const ignore = () => {};

test.each<[string, ReactElement]>([
  [
    "29/02/1984, As in your passport",
    <DatePicker
      key="date"
      {...texts}
      hint="As in your passport"
      initialDate="1984-02-29"
      onDateChange={ignore}
    />,
  ],
  [
    "Germany",
    <ListSelect
      key="list"
      {...texts}
      searchableContent={[{ code: "DE", name: "Germany" }]}
      value="DE"
      onSelect={ignore}
    />,
  ],
  [
    "Mr",
    <PickerSelect
      key="picker"
      {...texts}
      items={[{ label: "Mr", value: "MR" }]}
      value="MR"
      onValueChange={ignore}
    />,
  ],
])("the phone's screen readers hear %j once, and what is wrong with it", async (spoken, field) => {
  await render(field);

  const name = `Button for focusing input, Field, ${spoken}, Wrong`;
  expect(screen.getByRole("button", { name })).toBeOnTheScreen();
  expect(screen.queryByDisplayValue(spoken.replace(/,.*/, ""))).toBeNull();
});
