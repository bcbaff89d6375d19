/*
 * Checks the gallery's timing with fake timers: five seconds lead from page 0 to 1, and five more
 * after a swipe to page 2 lead back to 0.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Dimensions, FlatList } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { CabinGallery } from "./CabinGallery";

beforeAll(() => languageReady);
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test("the gallery goes on every five seconds, and from its last picture to the first", async () => {
  jest.useFakeTimers();
  const scrollToIndex = jest.spyOn(FlatList.prototype, "scrollToIndex").mockImplementation();
  await render(<CabinGallery images={["a.jpg", "b.jpg", "c.jpg"]} />);
  const waitForNext = () => act(() => jest.advanceTimersByTimeAsync(5000));
  const showPage = (page: number) => {
    // The third page begins two window widths from the left.
    const x = page * Dimensions.get("window").width;
    return fireEvent.scroll(screen.getByTestId(/cabin_gallery$/), {
      nativeEvent: { contentOffset: { x, y: 0 } },
    });
  };

  await waitForNext();
  await showPage(2);
  await waitForNext();
  expect(scrollToIndex.mock.calls.map(([{ index }]) => index)).toEqual([1, 0]);
});
