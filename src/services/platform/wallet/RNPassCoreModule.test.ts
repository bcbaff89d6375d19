/** The app's modules as they are loaded in a build with or without the native one. */
const startBuild = (RNPassCoreModule?: object) => {
  let build: (typeof import(".") & { report: (status: string) => void }) | undefined;
  jest.isolateModules(() => {
    const { DeviceEventEmitter, NativeModules } = require("react-native");
    NativeModules.RNPassCoreModule = RNPassCoreModule;
    const report = (status: string) => DeviceEventEmitter.emit("addPassResult", { status });
    build = { ...require("."), report };
  });
  if (!build) throw new Error("The modules weren't loaded");
  return build;
};

// The failures that are recorded here shall wait for no collector.
beforeEach(() => jest.useFakeTimers());

test("a build with the native module asks it and hears of its results until told to stop", async () => {
  const nativeModule = { canAddPasses: async () => true, addListener() {}, removeListeners() {} };
  const { canAddPasses, RNPassCoreEventEmitter, report } = startBuild(nativeModule);
  expect(await canAddPasses()).toBe(true);

  const heard: unknown[] = [];
  const subscription = RNPassCoreEventEmitter.addListener("addPassResult", (result) =>
    heard.push(result.status),
  );
  report("cancelled");
  subscription.remove();
  report("added");
  expect(heard).toEqual(["cancelled"]);
});

test("a build without it can't take passes", async () => {
  const { addPasses, addToWallet, canAddPasses, RNPassCoreEventEmitter } = startBuild();
  expect(await canAddPasses()).toBe(false);
  expect(await addPasses("https://passes.example/a.pkpass")).toBe(false);
  await expect(addToWallet("https://passes.example/a.pkpass")).rejects.toThrow("Failed to add");
  RNPassCoreEventEmitter.addListener("addPassResult", () => {}).remove();
});
