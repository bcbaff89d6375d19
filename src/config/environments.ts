import { getBuildVariable } from "@/common/buildVariables";

/** The environments of builds, and those that a staging build can be pointed at. */
export const ServerEnvironment = {
  Live: "LIVE",
  Test: "TEST",
  Staging: "STAGING",
  Preprod: "PREPROD",
  Dev: "DEV",
} as const;
export type ServerEnvironment = (typeof ServerEnvironment)[keyof typeof ServerEnvironment];

export const OptimizelyEnvironment = {
  Production: "PRODUCTION",
  Test: "TEST",
} as const;
export type OptimizelyEnvironment =
  (typeof OptimizelyEnvironment)[keyof typeof OptimizelyEnvironment];

export interface SelectedEnvironments {
  selectedEnvironment?: ServerEnvironment;
  selectedOptimizelyEnvironment?: OptimizelyEnvironment;
}

let readSelection = (): SelectedEnvironments => ({});

/** The store hands over here how to read the environments chosen on the developer screens. */
export const connectEnvironments = (read: () => SelectedEnvironments): void => {
  readSelection = read;
};

export const getSelectedEnvironments = (): SelectedEnvironments => readSelection();

export const isEnvLive = (): boolean => getBuildVariable("ENV") === ServerEnvironment.Live;

export const isEnvStaging = (): boolean => getBuildVariable("ENV") === ServerEnvironment.Staging;
