/*
 * Renders the logo with a stubbed image and checks which picture reaches it, for codes in either
 * case, an unknown code and none.
 */
import { render } from "@testing-library/react-native";
import { builtInPictures } from "@/images/builtInPictures";
import { AirlineLogo } from "./AirlineLogo";

const mockImage = jest.fn((_props: { source: number }) => null);
// The wrapping function looks up mockImage only on rendering; Jest moves this mock above the
// constant, which has no value yet then.
jest.mock("expo-image", () => ({
  Image: (props: { source: number }) => mockImage(props),
}));
// Jest gives every picture the same number.
jest.mock("@/images/builtInPictures", () => ({
  builtInPictures: { airline_default: 1, airline_qv: 2, airline_qp: 3 },
}));

test.each([
  ["QV", "airline_qv"],
  ["qp", "airline_qp"],
  ["XX", "airline_default"],
  [undefined, "airline_default"],
] as const)("the airline %s has the picture %s", async (carrier, name) => {
  await render(<AirlineLogo carrier={carrier} />);
  expect(mockImage.mock.lastCall?.[0].source).toBe(builtInPictures[name]);
});
