/*
 * Checks the text service through the sandbox's HTTP routes: hashes per cluster, and the texts
 * behind each of them.
 */
import { createSandbox } from "../createSandbox";

/**
 * Creates a new sandbox for every request, so equal hashes from two reads mean that they don't
 * depend on one instance.
 */
const read = async (path: string) => {
  const response = await createSandbox().request(`/api/common/v0/${path}`);
  return (await response.json()).data;
};

test("every cluster has a lasting hash and texts that agree with the app's other names", async () => {
  const hashes = await read("hashes?language=de");
  expect(Object.keys(hashes)).toHaveLength(11);
  expect(await read("hashes?language=de")).toEqual(hashes);
  // The hash must follow the language, as the texts do.
  expect((await read("hashes?language=en")).COUNTRY).not.toBe(hashes.COUNTRY);

  for (const type of Object.keys(hashes)) {
    const texts = await read(`textResources?language=de&cluster=${type}`);
    expect(Object.values(texts).length).toBeGreaterThan(0);
    expect(Object.values(texts).every((text) => typeof text === "string")).toBe(true);
  }
  expect(await read("textResources?language=de&cluster=AIRPORT")).toMatchObject({ MUC: "München" });
  expect(await read("textResources?language=en&cluster=AIRPORT")).toMatchObject({ MUC: "Munich" });
});
