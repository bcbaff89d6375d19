import { render } from "@testing-library/react-native";
import { useEffect } from "react";
import { PassportCamera } from "./PassportCamera";

const mockFolders = new Set(["cache/ImageManipulator", "cache/other"]);
jest.mock("expo-file-system", () => ({
  Paths: { cache: "cache" },
  Directory: function Directory(...path: string[]) {
    const mockUri = path.join("/");
    return { exists: mockFolders.has(mockUri), delete: () => mockFolders.delete(mockUri) };
  },
}));
jest.mock("expo-image-manipulator", () => ({}));
const mockUseEffect = useEffect;
jest.mock("expo-camera", () => ({
  CameraView: ({ onCameraReady }: { onCameraReady: () => void }) => {
    mockUseEffect(onCameraReady, []);
    return null;
  },
}));

test("a scan begins without the strips that a closed app has left", async () => {
  const { unmount } = await render(
    <PassportCamera
      isOn
      scanArea={{ width: 0.9, height: 0.35 }}
      onRead={jest.fn()}
      onUnavailable={jest.fn()}
    />,
  );
  expect([...mockFolders]).toEqual(["cache/other"]);
  await unmount();
});
