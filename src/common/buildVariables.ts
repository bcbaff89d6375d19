import Constants from "expo-constants";

/** A setting of this build, "" when it isn't set. The files in `settings` hold the values. */
export function getBuildVariable(name: string): string {
  const buildVariables: Record<string, string | undefined> =
    Constants.expoConfig?.extra?.buildVariables ?? {};
  return buildVariables[name] ?? "";
}
