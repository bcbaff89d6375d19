import { BUILT_IN_BUNDLE, OPTIMIZELY_NAMESPACE } from "./OptimizelyICU";
import type { Namespaces } from "./resources/types";

/** Served groups replace built-in ones whole; the copy has the texts that they lack. */
export const withBuiltInBundle = (namespaces: Namespaces): Namespaces => ({
  ...namespaces,
  [BUILT_IN_BUNDLE]: namespaces[OPTIMIZELY_NAMESPACE] ?? {},
});
