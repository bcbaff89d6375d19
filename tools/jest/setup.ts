import type { SwipeableProps } from "react-native-gesture-handler/ReanimatedSwipeable";

jest.mock("react-native-worklets", () => require("react-native-worklets/src/mock"));
// Reanimated's own mock starts the native part, which its stand-in for tests doesn't have.
jest.mock("react-native-reanimated/src/initializers", () => ({
  initializeReanimatedModule: () => {},
}));
jest.mock("react-native-reanimated", () => require("react-native-reanimated/mock"));
// Without animations a row can't be dragged, so it lies open: its content, then its actions.
jest.mock("react-native-gesture-handler/ReanimatedSwipeable", () => {
  const { createElement } = require("react");
  const { View } = require("react-native");
  const methods = { close() {}, openLeft() {}, openRight() {}, reset() {} };
  return {
    __esModule: true,
    default: ({ children, renderRightActions, testID }: SwipeableProps) =>
      createElement(
        View,
        { testID },
        children,
        renderRightActions?.({ value: 1 } as never, { value: -100 } as never, methods),
      ),
  };
});
jest.mock("@gorhom/bottom-sheet", () => ({
  ...require("@gorhom/bottom-sheet/mock"),
  ...require("./bottomSheet"),
}));
/** In the app texts come by language and kind, to screens that wait for them. Tests have them all. */
jest.mock("@/i18n/instance", () => {
  const { i18n } = jest.requireActual<typeof import("@/i18n/instance")>("@/i18n/instance");
  const { init } = i18n;
  const initWithTexts = (options: object) => {
    const { allTexts } = require("@/i18n/testing/allTexts");
    const { withBuiltInBundle } = require("@/i18n/withBuiltInBundle");
    const resources = {
      en: withBuiltInBundle(allTexts.en),
      de: withBuiltInBundle(allTexts.de),
    };
    return init({ ...options, resources });
  };
  return { i18n: Object.assign(i18n, { init: initWithTexts }) };
});
/** Screens are tested without the app around them, so their sheets stand where they are written. */
jest.mock("@/ui/components/BottomSheet/SheetPortal", () => ({
  SheetPortal: ({ children }: { children: unknown }) => children,
}));
jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
jest.mock("@react-native-community/netinfo", () =>
  require("@react-native-community/netinfo/jest/netinfo-mock"),
);
jest.mock("expo-constants", () => {
  const actual = jest.requireActual("expo-constants");
  const expoConfig = { value: require("../../app.config").default };
  return { ...actual, __esModule: true, default: Object.create(actual.default, { expoConfig }) };
});
jest.mock("expo-crypto", () => ({
  ...jest.requireActual("expo-crypto"),
  getRandomBytes: (count: number) => Uint8Array.from(require("node:crypto").randomBytes(count)),
}));
jest.mock("expo-secure-store", () => {
  const entries = new Map<string, string>();
  const nameOf = (key: string, options?: { keychainService?: string }) =>
    `${options?.keychainService}/${key}`;
  return {
    getItemAsync: async (key: string, options?: object) =>
      entries.get(nameOf(key, options)) ?? null,
    setItemAsync: async (key: string, value: string, options?: object) =>
      void entries.set(nameOf(key, options), value),
    deleteItemAsync: async (key: string, options?: object) =>
      void entries.delete(nameOf(key, options)),
  };
});
// The key-value store then keeps its entries in memory.
jest.mock("react-native-nitro-modules", () => ({ NitroModules: {} }));
jest.mock("expo-notifications", () => {
  const undecided = async () => ({ status: "undetermined", granted: false, canAskAgain: true });
  return {
    IosAuthorizationStatus: { PROVISIONAL: 3, EPHEMERAL: 4 },
    getPermissionsAsync: undecided,
    requestPermissionsAsync: undecided,
  };
});

// Longer than the second that it waits by default: a busy machine needs more to draw a screen.
jest.mock("@testing-library/react-native", () => {
  const library = jest.requireActual("@testing-library/react-native");
  library.configure({ asyncUtilTimeout: 10_000 });
  return library;
});

/** Tests press as soon as a step stands. The bottom's own test and the journeys keep to its time. */
jest.mock("@/ui/navigation/stickyBottom/useStillness", () => ({
  useStillness: () => () => true,
}));
