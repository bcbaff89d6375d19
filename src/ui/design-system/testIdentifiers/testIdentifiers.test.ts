/*
 * Checks how test identifiers are built, once with the application's prefix and once without. The
 * platform module is replaced by one whose flag each run of the suite sets before its tests.
 */
import { generateTestID, getTestIDforComponent, getTestIDforScreen, tID } from "./testIdentifiers";

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use only outer variables whose
 * names start with `mock`.
 */
const mockPlatform = { testIdsCarryApplicationId: false };
jest.mock("@/services/platform/platform", () => ({
  // A getter, so that the flag is read at each use; a plain value would stay as it was when the
  // module was first loaded.
  get testIdsCarryApplicationId() {
    return mockPlatform.testIdsCarryApplicationId;
  },
}));
jest.mock("@/common/buildVariables", () => ({ getBuildVariable: () => "com.example.app" }));

const prefix = "com.example.app:id/";

describe.each([
  { platform: "Android", testIdsCarryApplicationId: true, ownPrefix: prefix },
  { platform: "others", testIdsCarryApplicationId: false, ownPrefix: "" },
])("on $platform", ({ testIdsCarryApplicationId, ownPrefix }) => {
  beforeEach(() => {
    mockPlatform.testIdsCarryApplicationId = testIdsCarryApplicationId;
  });

  test("a single identifier keeps its case and gets its prefix once", () => {
    expect(tID("editButton")).toBe(`${ownPrefix}editButton`);
    // A prefix that is already there is removed first, so it isn't doubled on Android and
    // disappears elsewhere.
    expect(tID(`${prefix}editButton`)).toBe(`${ownPrefix}editButton`);
    expect(generateTestID("editButton")).toBe(`${ownPrefix}editButton`);
  });

  test("parts are joined in lower case, behind a prefix that the first one may already carry", () => {
    // `undefined`, `""` and `false` drop out, while 0 is kept as a part.
    expect(generateTestID(["List", undefined, 0, "", false, "mainText"])).toBe(
      `${ownPrefix}list_0_maintext`,
    );
    expect(generateTestID([tID("card"), "icon"])).toBe(`${ownPrefix}card_icon`);
  });

  test("nothing to name gives no identifier", () => {
    expect([tID(""), tID(undefined), generateTestID([]), generateTestID([undefined, ""])]).toEqual(
      Array(4).fill(undefined),
    );
  });

  test("screens and typed components", () => {
    const label = { screenName: "Trip", component: "Item", testID: "label" };

    expect(getTestIDforScreen("Home")).toBe(`${ownPrefix}home`);
    // Without a screen name there is no identifier, even if the second part is given.
    expect(getTestIDforScreen("", "title")).toBeUndefined();
    expect(getTestIDforComponent({ ...label, type: "text" })).toBe(
      `${ownPrefix}trip_text_item_label`,
    );
    // The type and the `testID` are both required: the first call lacks the type, the second the
    // `testID`.
    expect(getTestIDforComponent(label)).toBeUndefined();
    expect(getTestIDforComponent({ type: "text", component: "Item" })).toBeUndefined();
  });
});
