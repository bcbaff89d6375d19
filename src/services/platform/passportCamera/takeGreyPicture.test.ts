/*
 * Runs takeGreyPicture on an imitated camera, image editor and file system. A picture is a
 * function from place to brightness, which turning, cropping and resizing wrap in further
 * functions; only saving computes points and encodes a real JPEG. Two collections record the files
 * and pictures that still exist, so each test can check both the brightness that comes out and
 * that nothing is left behind.
 */
import type { CameraView } from "expo-camera";
import { encode } from "jpeg-js";
import { takeGreyPicture } from "./takeGreyPicture";

/** The cache folder, and every picture that the native side holds in memory. */
const mockFiles = new Map<string, Uint8Array>();
/**
 * Names that begin with "mock" may be used inside the jest.mock factories, which Jest moves above
 * the imports.
 */
const mockHeld = new Set<object>();

/** How bright a picture is at a place. */
type Paint = (x: number, y: number) => number;

const mockHold = (width: number, height: number, paint: Paint) => {
  const picture = {
    ...{ width, height, paint },
    release: () => mockHeld.delete(picture),
    saveAsync: async () => {
      // Filled with 255 so that the fourth value of each point stays opaque; the loop sets only
      // the first three.
      const data = Buffer.alloc(4 * width * height, 255);
      for (let at = 0; at < width * height; at++) {
        data.fill(paint(at % width, Math.floor(at / width)), 4 * at, 4 * at + 3);
      }
      // A strip that wasn't deleted raises the size, so the next one gets another name and the
      // leftover still shows in the count.
      const uri = `file:///cache/${mockFiles.size}.jpg`;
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
    manipulate: ({ width, height, paint }: ReturnType<typeof mockHold>) => {
      const context = {
        rotate: () => {
          const [before, lowest] = [paint, height - 1];
          // A quarter turn clockwise: the new upper left corner shows the old lower left one. The
          // old function and height are kept in constants, as a function that called the
          // reassigned paint would call itself without end.
          paint = (x, y) => before(y, lowest - x);
          [width, height] = [height, width];
          return context;
        },
        crop: (area: { originX: number; originY: number; width: number; height: number }) => {
          const before = paint;
          paint = (x, y) => before(x + area.originX, y + area.originY);
          ({ width, height } = area);
          return context;
        },
        resize: (size: { width: number }) => {
          // The number of old points per new one. It has to be worked out before width is
          // replaced, and the height follows from it, so the shape is kept.
          const [before, scale] = [paint, width / size.width];
          paint = (x, y) => before(x * scale, y * scale);
          [width, height] = [size.width, Math.round(height / scale)];
          return context;
        },
        renderAsync: async () => mockHold(width, height, paint),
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

const view = { width: 412, height: 915 };
const scanArea = { width: 0.9, height: 0.1 };
/** Each row of the scan area is as bright as its number. */
const paintUpright: Paint = (_, y) => Math.max(0, Math.min(255, y - 1111));

const takePicture = (width: number, height: number, paint: Paint) => {
  const camera = { takePictureAsync: async () => mockHold(width, height, paint) };
  return takeGreyPicture(camera as unknown as CameraView, view, scanArea, jest.fn());
};

// The second photo is the first one turned on its side: at (y, 1850 - x) it shows what the upright
// one shows at (x, y), so one clockwise turn restores it. Both rows expect the same result and
// count on a screen that is taller than wide.
test.each([
  ["upright", 1851, 2468, paintUpright],
  ["on its side", 2468, 1851, (x: number, y: number) => paintUpright(1850 - y, x)],
])(
  "strips make up the scan area of a photo that is %s, and nothing of it stays",
  async (...photo) => {
    const [, width, height, paint] = photo;
    const picture = await takePicture(width, height, paint);
    expect(picture.width).toBe(1000);
    expect(picture.points).toHaveLength(picture.width * picture.height);
    // With strips of 64 rows, these lie in the first, second and fourth strip, so a strip put in
    // the wrong place would show. The margin of 4 allows for the losses of JPEG and rounding.
    for (const row of [0, 70, 200]) {
      expect(Math.abs((picture.points[row * picture.width + 500] as number) - row)).toBeLessThan(4);
    }
    expect([mockFiles.size, mockHeld.size]).toEqual([0, 0]);
  },
);

test("a strip that can't be read is deleted, too", async () => {
  // Stores an empty file, which bytes() rejects. The map's own set is taken from the prototype,
  // since mockFiles.set is now this very replacement.
  const set = jest.spyOn(mockFiles, "set").mockImplementation((uri) => {
    return Map.prototype.set.call(mockFiles, uri, new Uint8Array()) as typeof mockFiles;
  });
  await expect(takePicture(1851, 2468, paintUpright)).rejects.toThrow();
  // The error passes through two finally blocks: one deletes the strip's file, the other releases
  // the cut-out picture.
  expect([mockFiles.size, mockHeld.size]).toEqual([0, 0]);
  set.mockRestore();
});
