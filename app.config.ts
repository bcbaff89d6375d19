import type { ExpoConfig } from "expo/config";

import { version } from "./package.json";
import live from "./settings/live.json";
import staging from "./settings/staging.json";

const settingsByEnvironment: Record<string, Record<string, string>> = { live, staging };

function readBuildVariables(): Record<string, string> {
  const environment = process.env.APP_ENV || "live";
  const settings = Object.hasOwn(settingsByEnvironment, environment)
    ? settingsByEnvironment[environment]
    : undefined;
  if (!settings) {
    // Standard output belongs to the tools that print the configuration as JSON.
    process.stderr.write(`Unknown APP_ENV "${environment}": building the live environment.\n`);
  }
  return settings ?? live;
}

/** A browser finds "/records" on its page's own host; a phone has to be told the host, too. */
const addHost = (settings: Record<string, string>, host = "") =>
  Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      name,
      value.startsWith("/") ? host + value : value,
    ]),
  );

const BRAND_COLOUR = "#f8ac00";
const settings = readBuildVariables();
const buildVariables = addHost(settings, process.env.SERVICES_HOST);

/** What the More tab tells testers about the build; the build server knows what it builds for. */
const buildInfo = {
  version,
  target: buildVariables.ENV === "STAGING" ? "STG" : "PRD",
  releaseData: { counter: "8" },
  ticketData: { ticketNumber: process.env.BUILD_TICKET },
  nightlyData: { date: process.env.BUILD_NIGHTLY },
  incrementData: { pi: process.env.BUILD_INCREMENT, sprint: process.env.BUILD_SPRINT },
};

/** Android only answers whether it can open a link when its scheme is declared; "https" always is. */
const openableLinks = ["http", "mailto", "tel", "market"].map((scheme) => ({
  action: "VIEW",
  data: { scheme },
}));

const config: ExpoConfig = {
  name: "Skarvo",
  slug: "skarvo",
  scheme: "skarvo",
  version,
  orientation: "portrait",
  userInterfaceStyle: "automatic",
  platforms: ["android", "ios", "web"],
  icon: "./assets/icon.png",
  android: {
    package: buildVariables.APPLICATION_ID,
    googleServicesFile: settings.GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: { foregroundImage: "./assets/adaptive-icon.png", backgroundColor: BRAND_COLOUR },
    // The nearest airports are found without the fine location, and libraries ask for the others in vain.
    // Writing to the external storage stays: up to Android 9 web pages need it to save a file.
    blockedPermissions: [
      "android.permission.ACCESS_FINE_LOCATION",
      "android.permission.READ_EXTERNAL_STORAGE",
      "android.permission.SYSTEM_ALERT_WINDOW",
    ],
  },
  ios: {
    bundleIdentifier: buildVariables.APPLICATION_ID,
    infoPlist: { LSApplicationQueriesSchemes: ["itms-apps", "itms-appss", "skarvo"] },
  },
  plugins: [
    [
      "expo-splash-screen",
      { image: "./assets/splash.png", imageWidth: 160, backgroundColor: BRAND_COLOUR },
    ],
    [
      "expo-localization",
      { supportedLocales: ["en-GB", "en-CA", "en-US", "de-DE", "de-AT", "de-CH"] },
    ],
    "expo-secure-store",
    "expo-font",
    "expo-image",
    "expo-web-browser",
    "expo-status-bar",
    "expo-asset",
    ["expo-build-properties", { android: { manifestQueries: { intent: openableLinks } } }],
    "expo-tracking-transparency",
    ["expo-calendar", { writeOnlyAccess: true }],
    ["expo-camera", { recordAudioAndroid: false, microphonePermission: false }],
    [
      "expo-notifications",
      {
        icon: "./assets/notification-icon.png",
        color: BRAND_COLOUR,
        defaultChannel: "default",
      },
    ],
    [
      "expo-location",
      {
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    "@react-native-community/datetimepicker",
    "./plugins/withLinksTakenOnce",
  ],
  web: { bundler: "metro", output: "single", favicon: "./assets/favicon.png" },
  // Otherwise whatever two screens share is part of the browser's first download.
  experiments: { chunking: { mode: "granular" } },
  extra: { buildVariables, buildInfo },
};

export default config;
