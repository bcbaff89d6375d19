/*
 * Drives the carousel through scroll events, new props and pressed dots, and checks which item can
 * be read and what the list is told to do. No real scrolling takes place: events are fired by
 * hand, and calls to `scrollToIndex` are caught by a spy.
 */
import { act, fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { type ComponentProps, createElement } from "react";
import { Dimensions, FlatList, Text } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { Carousel } from ".";

type CarouselProps = ComponentProps<typeof Carousel<string>>;

const legs = ["FRA", "JFK", "LAX", "SFO"];
/**
 * Has to equal the carousel's own interval, the window less the peek on both sides plus one gap; a
 * window of 750 gives 722.
 */
const interval = Dimensions.get("window").width - 48 + 20;

const createCarousel = (props: Partial<CarouselProps> = {}) =>
  createElement(Carousel<string>, {
    data: legs,
    renderItem: ({ item }) => <Text>{item}</Text>,
    testID: "legs",
    ...props,
  });

const scrollTo = (x: number) =>
  fireEvent.scroll(screen.getByTestId("legs"), { nativeEvent: { contentOffset: { x, y: 0 } } });

beforeAll(() => languageReady);
// One test switches to German, and the others look for English labels.
beforeEach(() => i18n.changeLanguage("en-GB"));
afterEach(() => jest.restoreAllMocks());

test("the active item follows the scrolling and alone can be read", async () => {
  const onSnapToItem = jest.fn();
  await render(createCarousel({ onSnapToItem }));
  expect(screen.getByText("FRA")).toBeOnTheScreen();
  expect(screen.queryByText("JFK")).toBeNull();

  // In pages these offsets round to 0, 1, 1, -1 and 9, and the last two are limited to 0 and 3.
  // Only a change is reported, so the first 0 and the second 1 are missing from the calls.
  for (const pages of [0.4, 0.6, 1, -0.7, 9]) await scrollTo(pages * interval);
  expect(onSnapToItem.mock.calls).toEqual([[1], [0], [3]]);
  expect(screen.getByText("SFO")).toBeOnTheScreen();
});

test("opens at its active index; a new one and a pressed dot move the list", async () => {
  // The spy doesn't scroll, so no event follows and item 2 stays the shown one. The first render
  // adds no call, as the list already opens at the wanted index.
  const scrollToIndex = jest.spyOn(FlatList.prototype, "scrollToIndex").mockImplementation();
  const { rerender } = await render(createCarousel({ activeIndex: 2 }));
  expect(screen.getByText("LAX")).toBeOnTheScreen();
  expect(screen.getByTestId("legs")).toHaveProp("initialScrollIndex", 2);

  await rerender(createCarousel({ activeIndex: 1 }));
  await userEvent.press(screen.getByRole("button", { name: "Item 4 of 4" }));
  expect(scrollToIndex.mock.calls.map(([{ index }]) => index)).toEqual([1, 3]);
});

test("its dots are read in the language that is chosen while it is open", async () => {
  await render(createCarousel());
  await act(() => i18n.changeLanguage("de-DE"));
  expect(screen.getByRole("button", { name: "Element 4 von 4" })).toBeOnTheScreen();
});

test("one item alone has no dots", async () => {
  await render(createCarousel({ data: ["FRA"] }));
  expect(screen.queryByRole("button")).toBeNull();
});

test("needs a way to draw its items", async () => {
  const withoutRenderer = { renderItem: undefined as unknown as CarouselProps["renderItem"] };
  // An empty list never asks for an item, so the missing function goes unnoticed until there is
  // data.
  await render(createCarousel({ ...withoutRenderer, data: [] }));
  jest.spyOn(console, "error").mockImplementation(() => {});
  await expect(render(createCarousel(withoutRenderer))).rejects.toThrow("renderItem is undefined");
});
