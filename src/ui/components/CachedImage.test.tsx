/*
 * Follows what `CachedImage` shows before, during and after a download. The document folder is
 * mocked, so each test decides when a download ends and whether it succeeds.
 */
import { act, render, screen } from "@testing-library/react-native";
import { builtInPictures } from "@/images/builtInPictures";
import { documentFolder } from "@/services/platform/documentFolder";
import { CachedImage } from "./CachedImage";

jest.mock("@/services/platform/documentFolder", () => ({
  documentFolder: {
    path: "",
    hasFile: jest.fn(async () => false),
    download: jest.fn(),
    getSource: async (path: string) => path,
  },
}));
jest.mock("expo-image", () => ({ Image: require("react-native").Image }));

const defaultSource = "skarvo_09102_wide_1_1";
const defaultPicture = builtInPictures[defaultSource];
const downloaded = { uri: expect.stringMatching(/\.jpg$/) };

const getSource = () => screen.queryByTestId("picture")?.props.source;

/**
 * Gives every watched download an address of its own, because a picture loaded by an earlier case
 * would no longer count as new.
 */
let pictures = 0;

/** What is shown while a new picture is on its way, and what afterwards. */
const watchDownload = async (props: object, isSuccessful: boolean) => {
  pictures += 1;
  let end = () => {};
  // Stays pending until `end` is called, which leaves time to look at the picture in between.
  const download = new Promise<void>((resolve, reject) => {
    end = isSuccessful ? resolve : () => reject(new Error("cut off"));
  });
  jest.mocked(documentFolder.download).mockReturnValue(download);
  const picture = (
    <CachedImage {...props} externalUrl={`https://host.example/${pictures}.jpg`} testID="picture" />
  );
  await render(picture);
  // Lets the promises that are already settled run on, so the component has got as far as waiting
  // for the download.
  await act(async () => {});
  const before = getSource();
  await act(async () => end());
  return { before, after: getSource(), picture };
};

// The last two columns are the source during the download and after it. Without `allowHotSwap`
// both are the same, as a finished download changes nothing on the screen.
test.each([
  ["swaps at once", { allowHotSwap: true }, true, undefined, downloaded],
  ["keeps the default", { defaultSource }, true, defaultPicture, defaultPicture],
  ["shows nothing without a default", {}, true, undefined, undefined],
  ["fails", { allowHotSwap: true, defaultSource }, false, undefined, defaultPicture],
  ["fails without a default", { allowHotSwap: true }, false, undefined, undefined],
])("a new picture %s", async (_case, props, isSuccessful, before, after) => {
  const shown = await watchDownload(props, isSuccessful);
  expect(shown.before).toEqual(before);
  expect(shown.after).toEqual(after);
});

test("a picture downloaded before shows the next time, and the default without an address", async () => {
  const { picture } = await watchDownload({ defaultSource }, true);
  // Mounting afresh makes the component ask again whether the file is there, and this time it
  // shows it.
  await screen.unmount();
  await render(picture);
  await act(async () => {});
  expect(getSource()).toEqual(downloaded);

  await screen.rerender(<CachedImage defaultSource={defaultSource} testID="picture" />);
  expect(getSource()).toEqual(defaultPicture);
});
