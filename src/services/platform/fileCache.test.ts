/*
 * Checks how a web address becomes a file path and when it is downloaded. The fake folder never
 * reports a file, so what the cache knows comes only from downloads that finished in this run.
 */
import { documentFolder } from "./documentFolder";
import {
  downloadFileToInternalDocumentFSOnce as downloadOnce,
  fileCacheExistsInInternalDocumentFS as exists,
  getPathToCachedDocumentByRemoteUrl as getPath,
} from "./fileCache";

jest.mock("./documentFolder", () => ({
  documentFolder: {
    path: "/documents",
    hasFile: jest.fn(async () => false),
    download: jest.fn(async () => {}),
  },
}));
const download = jest.mocked(documentFolder.download);

// An extension is one to five letters or digits at the end of the path, without host, query and
// fragment: `teaser.jpg?size=2.big#top` gives jpg, while `toolong` has seven letters and falls
// back to png.
test.each([
  ["https://host.example/a/teaser.jpg?size=2.big#top", "jpg"],
  ["https://host.example/a.b/teaser", "png"],
  ["https://host.example", "png"],
  ["/photos/pmi.jpeg", "jpeg"],
  ["https://host.example/picture.aspx!x", "png"],
  ["https://host.example/picture.toolong", "png"],
  ["https://host.example/picture.", "png"],
])("the file of %s ends in %s", (url, extension) => {
  expect(getPath(url)).toMatch(new RegExp(`^/documents/[\\da-f]{16}\\.${extension}$`));
});

test("addresses that differ only in the query have files of their own", () => {
  const paths = Array.from({ length: 1000 }, (_, index) => getPath(`https://a.example/?${index}`));
  expect(new Set(paths).size).toBe(1000);
});

test("a failed download is repeated at the next need, a running one joined, a finished one kept", async () => {
  const url = "https://host.example/once.jpg";
  download.mockRejectedValueOnce(new Error("cut off"));
  await expect(downloadOnce(url)).rejects.toThrow("cut off");
  expect(await exists(url)).toBe(false);

  // Clears the count of calls but not the fake's answer, so the single call expected below serves
  // all three requests.
  download.mockClear();
  expect(await Promise.all([downloadOnce(url), downloadOnce(url)])).toEqual([
    getPath(url),
    getPath(url),
  ]);
  await downloadOnce(url);
  expect(download).toHaveBeenCalledTimes(1);
});
