/*
 * Checks downloads against a fake file system, in which a file is no more than its address in a
 * set. The first download breaks off after writing, the second succeeds.
 */
import { File } from "expo-file-system";
import { documentFolder } from "./documentFolder";

/**
 * Jest moves the mock above the imports, and lets its factory use outer variables like this one
 * only when their names start with `mock`.
 */
const mockFiles = new Set<string>();
jest.mock("expo-file-system", () => {
  class MockFile {
    uri: string;
    constructor(address: string) {
      this.uri = address;
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    delete() {
      mockFiles.delete(this.uri);
    }
    async move(target: MockFile) {
      mockFiles.delete(this.uri);
      mockFiles.add(target.uri);
    }
    static downloadFileAsync = jest.fn();
  }
  return { File: MockFile, Paths: { document: { uri: "file:///data/files/" } } };
});

test("a file is there whole or not at all, and nothing is left of a download that was cut off", async () => {
  const path = `${documentFolder.path}/picture.jpg`;
  const download = jest.mocked(File.downloadFileAsync);
  const write = async (_url: string, { uri }: { uri: string }) => void mockFiles.add(uri);

  download.mockImplementationOnce(async (url, target) => {
    await write(url, target);
    // What was written so far lies under `picture.jpg.part`.
    expect(await documentFolder.hasFile(path)).toBe(false);
    throw new Error("cut off");
  });
  await expect(documentFolder.download("https://a.example", path)).rejects.toThrow("cut off");
  expect([...mockFiles]).toEqual([]);

  download.mockImplementationOnce(write as never);
  await documentFolder.download("https://a.example", path);
  expect([...mockFiles]).toEqual(["file:///data/files/picture.jpg"]);
  expect(await documentFolder.getSource(path)).toBe("file:////data/files/picture.jpg");
});
