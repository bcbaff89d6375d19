/*
 * Presses a button that sets errors and calls refuse, then looks at where the focus went. Focus
 * can be given in two ways, by focus() on a text input or by an accessibility event, so both are
 * replaced by spies. They write to one list, which keeps the order across both.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { createRef, useState } from "react";
import {
  AccessibilityInfo,
  type TextInput as PlatformTextInput,
  Text,
  type ViewProps,
} from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { RefusalContext } from "@/ui/components/InputHolder";
import { ListSelect } from "@/ui/components/ListSelect";
import { TextInput } from "@/ui/components/TextInput";
import { useRefusal } from "./useRefusal";

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});
// The spies sit on objects that both tests share, so they must not outlive a test.
afterEach(() => jest.restoreAllMocks());

/**
 * These lie outside the component so that watchFocus can reach the rendered inputs.
 */
const fields = {
  city: createRef<React.ComponentRef<typeof PlatformTextInput>>(),
  street: createRef<React.ComponentRef<typeof PlatformTextInput>>(),
};

/** Finds the given fields wrong, one list for each press. */
const Form = ({ mistakes }: { mistakes: string[][] }) => {
  const { refusal, refuse } = useRefusal();
  // At -1 no list is found, so no field is wrong until the first press moves on to list 0.
  const [attempt, setAttempt] = useState(-1);
  const getError = (name: string) => (mistakes[attempt]?.includes(name) ? "Wrong" : undefined);

  return (
    <>
      <RefusalContext value={refusal}>
        <ListSelect
          label="Country"
          searchableContent={[]}
          onSelect={() => {}}
          error={getError("country")}
        />
        <TextInput ref={fields.city} label="City" error={getError("city")} />
        <TextInput ref={fields.street} label="Street" error={getError("street")} />
      </RefusalContext>
      <Text
        onPress={() => {
          // React batches both updates of one press, so the new errors and the refusal arrive in
          // the same render.
          setAttempt(attempt + 1);
          refuse();
        }}
      >
        Send
      </Text>
    </>
  );
};

/** The names of what got the focus; a screen reader's has the whole text that is read. */
const watchFocus = () => {
  // Call this after rendering: until then city.current is null and there is nothing to spy on.
  const taken: unknown[] = [];
  // The fields share the function that takes the focus.
  jest.spyOn(fields.city.current as { focus: () => void }, "focus").mockImplementation(function (
    this: unknown,
  ) {
    // The focused input is "this"; comparing it with the refs gives its name.
    taken.push(Object.entries(fields).find(([, { current }]) => current === this)?.[0]);
  });
  jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent").mockImplementation((element) => {
    taken.push((element as unknown as { props: ViewProps }).props.accessibilityLabel);
  });
  return taken;
};

test("each refusal gives the first wrong field the focus, and nothing else does", async () => {
  // The first list names street before city, yet city is expected: the order on the screen
  // decides, not the order of the names. The last list is empty, so four presses give only three
  // entries.
  await render(<Form mistakes={[["street", "city"], ["street"], ["country", "city"], []]} />);
  const taken = watchFocus();
  const send = () => fireEvent.press(screen.getByText("Send"));
  // Each press is awaited because attempt + 1 counts from the latest render.
  for (const _ of ["both", "the last", "the first", "none"]) await send();

  await waitFor(() => expect(taken).toHaveLength(3));
  expect(taken).toEqual(["city", "street", expect.stringContaining("Country, Wrong")]);
});

test("a screen reader hears from a text field what is wrong", async () => {
  // With a screen reader on, the text field is expected in the list by its spoken text instead of
  // its name.
  jest.spyOn(AccessibilityInfo, "isScreenReaderEnabled").mockResolvedValue(true);
  await render(<Form mistakes={[["city"]]} />);
  const taken = watchFocus();
  await fireEvent.press(screen.getByText("Send"));

  await waitFor(() => expect(taken).toEqual([expect.stringContaining("City, Wrong")]));
});
