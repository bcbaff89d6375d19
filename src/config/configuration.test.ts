import { logError } from "@/services/platform/logging";
import { getSettingsStore } from "@/services/platform/settings";
import { type ConfigKey, ConfigValues } from "./ConfigValues";

jest.mock("@/services/platform/logging", () => ({ logError: jest.fn(), logDebugInfo: jest.fn() }));

const mockBuildVariables: Record<string, string> = {};
jest.mock("@/common/buildVariables", () => ({
  getBuildVariable: (name: string) => mockBuildVariables[name] ?? "",
}));

/** Each call is a new start of the app on the same device. */
const startApp = () => {
  let app: ReturnType<typeof loadApp> | undefined;
  jest.isolateModules(() => {
    jest.doMock("@/services/platform/settings", () => ({ getSettingsStore }));
    jest.doMock("@/services/platform/logging", () => ({ logError, logDebugInfo: jest.fn() }));
    app = loadApp();
  });
  return app as ReturnType<typeof loadApp>;
};
const loadApp = () => ({
  ...(require("./getConfigValue") as typeof import("./getConfigValue")),
  ...(require("./fetchRemoteConfigValues") as typeof import("./fetchRemoteConfigValues")),
  ...(require("./featureSwitches") as typeof import("./featureSwitches")),
  ...(require("./environments") as typeof import("./environments")),
  ...(require("./remoteConfig") as typeof import("./remoteConfig")),
});

const serve = (body: string | object, status = 200) =>
  jest
    .spyOn(globalThis, "fetch")
    .mockImplementation(
      async () => new Response(typeof body === "string" ? body : JSON.stringify(body), { status }),
    );

const startWith = async (values: object) => {
  serve(values);
  const app = startApp();
  await app.fetchRemoteConfigValues();
  return app;
};

const recordedFailures = () => jest.mocked(logError).mock.calls.map(([failure]) => failure);

beforeEach(() => {
  for (const name of Object.keys(mockBuildVariables)) delete mockBuildVariables[name];
  mockBuildVariables.ENV = "LIVE";
  getSettingsStore("remoteConfig").remove("document");
  jest.mocked(logError).mockClear();
});
afterEach(() => jest.restoreAllMocks());

describe("values", () => {
  test("come from the service, else from the build, else from the app", async () => {
    Object.assign(mockBuildVariables, { API_URL: "build", UPDATE_FORCE_VERSION: "9.0.0" });
    const { getConfigValue } = await startWith({ base_url: "served", app_name: "" });

    expect(getConfigValue(ConfigValues.BASE_URL)).toBe("served");
    expect(getConfigValue(ConfigValues.API_URL)).toBe("build");
    expect(getConfigValue(ConfigValues.TOUR_OPERATOR_USE_ALTEACODE)).toBe("false");
    expect(JSON.parse(getConfigValue(ConfigValues.PRODUCT_STRINGS)).de.LOUNGE).toBe(
      "Lounge Zugang",
    );
    expect(recordedFailures()).toEqual([]);

    expect(getConfigValue(ConfigValues.UPDATE_FORCE_VERSION)).toBe("");
    expect(recordedFailures()).toEqual([]);
    expect(getConfigValue(ConfigValues.FLIGHTCARRIER_DOWNGRADE)).toBe("");
    expect(recordedFailures()).toEqual([
      {
        functionName: "getConfigValue",
        error: "key was not found",
        additionalInfo: { key: "flightcarrier_downgrade" },
      },
    ]);
  });

  test("survive a restart, and a service that can't be read changes nothing", async () => {
    await startWith({ base_url: "kept" });

    for (const [body, status] of [
      ["", 500],
      ['{"base_url": "cut', 200],
      ["[]", 200],
      ["{}", 200],
      ['{"maintenance": "yes", "toString": "x"}', 200],
    ] as const) {
      serve(body, status);
      const { fetchRemoteConfigValues, getConfigValue } = startApp();
      jest.mocked(logError).mockClear();
      await fetchRemoteConfigValues();

      expect(getConfigValue(ConfigValues.BASE_URL)).toBe("kept");
      expect(recordedFailures()).toMatchObject([{ functionName: "fetchRemoteConfigValues" }]);
    }
  });

  test("aren't waited for without end", async () => {
    jest.useFakeTimers();
    jest.spyOn(globalThis, "fetch").mockImplementation(
      (_address, request) =>
        new Promise((_resolve, reject) => {
          request?.signal?.addEventListener("abort", () => reject(new Error("given up")));
        }),
    );
    const fetching = startApp().fetchRemoteConfigValues();
    await jest.advanceTimersByTimeAsync(60_000);
    jest.useRealTimers();
    await fetching;

    expect(recordedFailures()).toMatchObject([{ error: new Error("given up") }]);
  });

  test("that aren't texts are skipped and recorded", async () => {
    mockBuildVariables.API_URL = "build";
    const { getConfigValue } = await startWith({ api_url: { broken: true }, base_url: "served" });

    expect(getConfigValue(ConfigValues.BASE_URL)).toBe("served");
    expect(getConfigValue(ConfigValues.API_URL)).toBe("build");
    expect(recordedFailures()).toMatchObject([{ additionalInfo: { keys: ["api_url"] } }]);
  });

  test("a broken document on the device doesn't stop the start", async () => {
    getSettingsStore("remoteConfig").set("document", "{broken");
    const { getConfigValue } = await startWith({ base_url: "served" });

    expect(getConfigValue(ConfigValues.BASE_URL)).toBe("served");
    expect(recordedFailures()).toMatchObject([{ functionName: "remoteConfig>readStored" }]);
  });

  test("are told to subscribers when they change, and not fetched again too soon", async () => {
    const app = await startWith({ base_url: "first" });
    const onActivated = jest.fn();
    app.remoteConfig.subscribe(onActivated);

    serve({ base_url: "second" });
    await app.fetchRemoteConfigValues();
    expect(app.getConfigValue(ConfigValues.BASE_URL)).toBe("first");

    await app.remoteConfig.setMinimumFetchInterval(0);
    await app.fetchRemoteConfigValues();
    await app.remoteConfig.setMinimumFetchInterval(0);
    await app.fetchRemoteConfigValues();
    expect(app.getConfigValue(ConfigValues.BASE_URL)).toBe("second");
    expect(onActivated).toHaveBeenCalledTimes(1);
  });
});

describe("chosen environments", () => {
  const values = {
    bh_api_url: "https://bh-stage.quality.x",
    bh_prod_api_url: "https://bh-stage.quality.x.quality.y",
    bh_test_api_url: "https://bh-stage.x/-stage",
    api_url: "https://api-stage.x",
    optimizely_url: "https://cms-stage.x",
    optimizely_test_url: "https://cms-stage.test",
  };

  test.each<[string, object, ConfigKey, string]>([
    ["none", {}, "bh_api_url", values.bh_api_url],
    ["STAGING", { selectedEnvironment: "STAGING" }, "bh_api_url", values.bh_api_url],
    ["unknown", { selectedEnvironment: "MARS" }, "bh_api_url", values.bh_api_url],
    ["LIVE", { selectedEnvironment: "LIVE" }, "bh_api_url", "https://bh.x.quality.y"],
    ["TEST", { selectedEnvironment: "TEST" }, "bh_api_url", "https://bh-test.x/-stage"],
    ["PREPROD without target", { selectedEnvironment: "PREPROD" }, "bh_api_url", ""],
    ["DEV, any key", { selectedEnvironment: "DEV" }, "api_url", "https://api-dev.x"],
    [
      "both",
      { selectedEnvironment: "DEV", selectedOptimizelyEnvironment: "TEST" },
      "optimizely_url",
      values.optimizely_test_url,
    ],
    ["empty base key", { selectedEnvironment: "TEST" }, "oauth_client_id", ""],
  ])("%s", async (_name, selection, key, expected) => {
    const served = { ...values, oauth_test_client_id: "unused" };
    mockBuildVariables.ENV = "STAGING";
    const staging = await startWith(served);
    staging.connectEnvironments(() => selection);
    expect(staging.getConfigValue(key)).toBe(expected);

    mockBuildVariables.ENV = "LIVE";
    expect(staging.getConfigValue(key)).toBe(
      key === "oauth_client_id" ? "" : values[key as "api_url"],
    );
  });

  test("an unknown environment is recorded once", async () => {
    mockBuildVariables.ENV = "STAGING";
    const { connectEnvironments, getConfigValue } = await startWith(values);
    connectEnvironments(() => ({ selectedEnvironment: "MARS" as "LIVE" }));
    getConfigValue(ConfigValues.API_URL);
    getConfigValue(ConfigValues.API_URL);

    expect(recordedFailures()).toMatchObject([{ error: "unknown environment" }]);
  });
});

describe("feature switches", () => {
  test.each([
    ["{}", true],
    ['{"mmb": "true"}', true],
    ['{"mmb": true}', true],
    ['{"mmb": "TRUE"}', false],
    ['{"mmb": "false"}', false],
    ['{"mmb": null}', false],
    ['{"oci": false}', true],
    ["", true],
  ])("%s", async (feature_switches, expected) => {
    const { getRemoteFeatureToggle } = await startWith({ feature_switches });

    expect(getRemoteFeatureToggle("mmb")).toBe(expected);
    expect(getRemoteFeatureToggle("")).toBe(true);
  });

  test.each(['{"mmb": fal', "null", '["mmb"]'])(
    "%s leaves all on and is recorded once",
    async (feature_switches) => {
      const { getRemoteFeatureToggle } = await startWith({ feature_switches });

      expect(getRemoteFeatureToggle("mmb")).toBe(true);
      expect(getRemoteFeatureToggle("apis")).toBe(true);
      expect(recordedFailures()).toMatchObject([{ functionName: "getRemoteFeatureToggle" }]);
    },
  );
});
