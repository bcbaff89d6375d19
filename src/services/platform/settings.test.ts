/*
 * Runs the same tests against the phone's and the browser's settings store, so that both keep one
 * contract. A map stands in for localStorage and lasts for the whole file, so the tests open
 * instances under names of their own.
 */
import type * as phone from "./settingsStore";

const entries = new Map<string, string>();
Object.defineProperty(globalThis, "localStorage", {
  configurable: true,
  value: {
    // As in a real localStorage, a missing name gives null, while an empty text stays an empty
    // text.
    getItem: (name: string) => entries.get(name) ?? null,
    setItem: (name: string, value: string) => entries.set(name, value),
    removeItem: (name: string) => entries.delete(name),
  },
});

describe.each([
  ["phone", require("./settingsStore")],
  ["browser", require("./settingsStore.web")],
])("settings store of the %s", (_platform, module) => {
  const openSettingsStore: typeof phone.openSettingsStore = module.openSettingsStore;

  test("keeps texts and booleans apart per instance and tells what was never set", () => {
    const store = openSettingsStore("one");
    store.set("switch", false);
    store.set("text", "");

    expect(store.getBoolean("switch")).toBe(false);
    expect(store.getText("text")).toBe("");
    expect(store.getBoolean("text")).toBeUndefined();
    expect(openSettingsStore("two").getBoolean("switch")).toBeUndefined();

    store.remove("switch");
    expect(store.getBoolean("switch")).toBeUndefined();
  });

  test("tells observers of their key's changes until they leave", () => {
    const store = openSettingsStore("observed");
    const onChange = jest.fn();
    const leave = store.observe("mine", onChange);

    store.set("other", true);
    expect(onChange).not.toHaveBeenCalled();
    store.set("mine", true);
    store.remove("mine");
    // One call came from setting the key and one from removing it; the other key's change added
    // none.
    expect(onChange).toHaveBeenCalledTimes(2);

    leave();
    store.set("mine", true);
    expect(onChange).toHaveBeenCalledTimes(2);
  });
});
