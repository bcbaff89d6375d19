import { loadAsync } from "expo-font";
import { loadFonts } from "./loadFonts";

jest.mock("expo-font");

test("a font that can't be loaded doesn't keep the app from starting", async () => {
  jest.mocked(loadAsync).mockRejectedValue(new Error("offline"));
  await expect(loadFonts()).resolves.toBeUndefined();
});
