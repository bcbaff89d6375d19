/*
 * Checks how the bin's look follows the drag, including drags past its width and to the right, and
 * that a press on it deletes exactly once with and without the animation.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { Text } from "react-native";
import { Deleteable } from ".";
import { getBinAppearance } from "./Bin";

test.each([
  [0, 0, 80],
  [-25, 0.5, 40],
  [-50, 1, 0],
  [-90, 1, 0],
  [30, 0, 80],
])("a row dragged by %i shows the bin at opacity %d, shifted by %i", (drag, opacity, shift) => {
  expect(getBinAppearance(drag)).toEqual({ opacity, transform: [{ translateX: shift }] });
});

test.each([true, false])("deletes by its bin, disableAnimation: %s", async (disableAnimation) => {
  const remove = jest.fn();
  await render(
    <Deleteable testID="row" disableAnimation={disableAnimation} onDelete={remove}>
      <Text>message</Text>
    </Deleteable>,
  );

  // `Deleteable` derives this ID for its bin from the `testID` "row".
  await userEvent.press(screen.getByTestId("row-pressable"));
  expect(remove).toHaveBeenCalledTimes(1);
});
