/*
 * Reads and flips boolean switches kept in the device's settings. Each entry of FEATURE_TOGGLES
 * sits under its storage key and carries its texts and its default. Both readers pass that default
 * along with the key, for a device that has stored nothing. The plain getter just reads, while the
 * hook also hands out a setter.
 */
import { restart } from "@/services/platform/restart";
import { UnsecureStorage, useBooleanSetting } from "@/services/platform/settings";

/** Switches of this device for features in development, flipped on a developer screen. */
export const FEATURE = {
  ociNonSchengen: "feature/ociNonSchengen",
  book: "feature/book",
  dynamicButtonHeight: "feature/dynamicButtonHeight",
} as const;
export type FeatureToggleKey = (typeof FEATURE)[keyof typeof FEATURE];

export const NAMESPACE = { global: "global" } as const;

export interface FeatureToggle {
  title: string;
  description: string;
  /** Holds as long as the device has no value of its own. */
  value: boolean;
  requiresRestart?: boolean;
}

const allFlagsDefaultValue = false;

/**
 * The Record type demands an entry for each key in FEATURE, so a key added there without one fails
 * to compile and the lookups below can't miss.
 */
export const FEATURE_TOGGLES: Readonly<Record<FeatureToggleKey, FeatureToggle>> = {
  [FEATURE.ociNonSchengen]: {
    title: "Native OCI for Non-Schengen flights",
    description:
      "Enable the native OCI flow for Non-Schengen flights that require additional information.",
    value: allFlagsDefaultValue,
  },
  [FEATURE.book]: {
    title: "The new booking flow",
    description: "The new booking flow will replace the old web view based booking flow.",
    value: allFlagsDefaultValue,
  },
  [FEATURE.dynamicButtonHeight]: {
    title: "Remove fixed button height",
    description:
      "This feature toggle allows to remove the fixed button height in the app for testing purposes.",
    value: false,
    requiresRestart: true,
  },
};

export const getFeatureToggle = (key: FeatureToggleKey): boolean =>
  UnsecureStorage.getBooleanSetting(NAMESPACE.global, key, FEATURE_TOGGLES[key].value);

export const useFeatureToggle = (
  key: FeatureToggleKey,
): [value: boolean, setValue: (value: boolean) => void] => {
  const toggle = FEATURE_TOGGLES[key];
  const [value, storeValue] = useBooleanSetting(NAMESPACE.global, key, toggle.value);

  // With the default false, setting true stores true, and setting false again deletes the entry
  // instead of storing false.
  const setValue = (newValue: boolean) => {
    // Without a stored value the toggle follows its default, also a later release's.
    if (newValue === toggle.value) UnsecureStorage.removeSetting(NAMESPACE.global, key);
    else storeValue(newValue);
    // Comes last, so that the change has been handed to the settings before the app starts over.
    if (toggle.requiresRestart) restart();
  };
  return [value, setValue];
};
