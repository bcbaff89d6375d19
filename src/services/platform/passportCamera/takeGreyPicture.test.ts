import type { CameraView } from "expo-camera";
import { encode } from "jpeg-js";
import { takeGreyPicture } from "./takeGreyPicture";

/** The cache folder, and every picture that the native side holds in memory. */
const mockFiles = new Map<string, Uint8Array>();
const mockHeld = new Set<object>();

const mockHold = (width: number, height: number, top = 0) => {
  const picture = {
    ...{ width, height, top },
    release: () => mockHeld.delete(picture),
    saveAsync: async () => {
      // Each row is as bright as its number.
      const data = Buffer.alloc(4 * width * height, 255);
      for (let at = 0; at < width * height; at++) {
        data.fill(Math.min(255, top + Math.floor(at / width)), 4 * at, 4 * at + 3);
      }
      const uri = `file:///cache/${mockFiles.size}-${top}.jpg`;
      mockFiles.set(uri, encode({ width, height, data }, 95).data);
      return { uri };
    },
  };
  mockHeld.add(picture);
  return picture;
};

jest.mock("expo-image-manipulator", () => ({
  SaveFormat: { JPEG: "jpeg" },
  ImageManipulator: {
    manipulate: () => {
      let size = { width: 0, height: 0, originY: 0 };
      const context = {
        crop: (area: typeof size) => {
          size = area;
          return context;
        },
        resize: ({ width }: { width: number }) => {
          const height = Math.round((size.height * width) / size.width);
          size = { width, height, originY: 0 };
          return context;
        },
        renderAsync: async () => mockHold(size.width, size.height, size.originY),
      };
      return context;
    },
  },
}));
jest.mock("expo-file-system", () => ({
  File: function File(mockUri: string) {
    return {
      bytes: async () => {
        const bytes = mockFiles.get(mockUri);
        if (!bytes?.length) throw new Error("unreadable");
        return bytes;
      },
      delete: () => mockFiles.delete(mockUri),
    };
  },
}));

const camera = { takePictureAsync: async () => mockHold(3000, 4000) } as unknown as CameraView;
const view = { width: 412, height: 915 };

test("strips make up the whole scan area, and nothing of it stays", async () => {
  const picture = await takeGreyPicture(camera, view, { width: 0.9, height: 0.1 });
  expect(picture.width).toBe(1000);
  expect(picture.points).toHaveLength(picture.width * picture.height);
  for (const row of [0, 70, 200]) {
    expect(Math.abs((picture.points[row * picture.width + 500] as number) - row)).toBeLessThan(4);
  }
  expect([mockFiles.size, mockHeld.size]).toEqual([0, 0]);
});

test("a strip that can't be read is deleted, too", async () => {
  const set = jest.spyOn(mockFiles, "set").mockImplementation((uri) => {
    return Map.prototype.set.call(mockFiles, uri, new Uint8Array()) as typeof mockFiles;
  });
  await expect(takeGreyPicture(camera, view, { width: 0.9, height: 0.1 })).rejects.toThrow();
  expect([mockFiles.size, mockHeld.size]).toEqual([0, 0]);
  set.mockRestore();
});
