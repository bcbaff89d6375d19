/*
 * Renders the phone's camera view with its native modules replaced, and checks two effects of a
 * scan: leftover strips go from the cache, and a far too small photo changes the picture size. The
 * tests steer and watch the replacements through variables that both share.
 */
import { render, waitFor } from "@testing-library/react-native";
import type { CameraViewProps } from "expo-camera";
import { type Ref, useEffect, useImperativeHandle } from "react";
import { PassportCamera } from "./PassportCamera";

const mockFolders = new Set(["cache/ImageManipulator", "cache/other"]);
// Jest lifts this call above the imports and lets its factory use this file's variables only if
// their names begin with "mock".
jest.mock("expo-file-system", () => ({
  Paths: { cache: "cache" },
  // An arrow function couldn't be called with new; the object returned here becomes the result of
  // new.
  Directory: function Directory(...path: string[]) {
    const mockUri = path.join("/");
    return { exists: mockFolders.has(mockUri), delete: () => mockFolders.delete(mockUri) };
  },
}));
jest.mock("expo-image-manipulator", () => ({}));
const mockReact = { useEffect, useImperativeHandle };
const mockTakePicture = jest.fn(async () => ({ width: 1944, height: 2592, release: jest.fn() }));
let mockPictureSize: string | undefined;
jest.mock("expo-camera", () => ({
  CameraView: ({ ref, pictureSize, onCameraReady }: CameraViewProps & { ref: Ref<object> }) => {
    mockPictureSize = pictureSize;
    // Without this handle the component's camera ref would stay null and no picture could be
    // taken.
    mockReact.useImperativeHandle(ref, () => ({ takePictureAsync: mockTakePicture }));
    mockReact.useEffect(() => onCameraReady?.(), []);
    return null;
  },
}));

const openCamera = () =>
  render(
    <PassportCamera
      isOn
      scanArea={{ width: 0.9, height: 0.35 }}
      onRead={jest.fn()}
      onUnavailable={jest.fn()}
    />,
  );

test("a scan begins without the strips that a closed app has left", async () => {
  const { unmount } = await openCamera();
  expect([...mockFolders]).toEqual(["cache/other"]);
  await unmount();
});

test("where the camera's closest size is far too small, photos have its largest", async () => {
  const { unmount } = await openCamera();
  await waitFor(() => expect(mockTakePicture).toHaveBeenCalled());
  expect(mockPictureSize).toBe("2592x1944");
  // From here on, photos are far smaller than the size asked for.
  mockTakePicture.mockResolvedValue({ width: 480, height: 640, release: jest.fn() });
  await waitFor(() => expect(mockPictureSize).toBeUndefined());
  await unmount();
});
