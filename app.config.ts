import type { ExpoConfig } from "expo/config";

const config: ExpoConfig = {
  name: "Skarvo",
  slug: "skarvo",
  scheme: "skarvo",
  version: "1.0.0",
  orientation: "portrait",
  userInterfaceStyle: "light",
  platforms: ["android", "ios", "web"],
  android: { package: "com.skarvo.app" },
  ios: { bundleIdentifier: "com.skarvo.app" },
  plugins: [
    "expo-splash-screen",
    "expo-localization",
    "expo-secure-store",
    "expo-font",
    "expo-image",
    "expo-web-browser",
    "expo-status-bar",
    "expo-asset",
    "expo-build-properties",
    "expo-tracking-transparency",
    "@react-native-community/datetimepicker",
  ],
  web: { bundler: "metro", output: "single" },
};

export default config;
