import type { Hono } from "hono";
import { servicePaths } from "../addresses";
import type { SandboxState } from "../SandboxState";
import { createPushStream } from "./pushStream";
import { createRecords } from "./records";
import { createRemoteConfig } from "./remoteConfig";

interface Service {
  path: string;
  createRouter: (state: SandboxState) => Hono;
}

/** Every service the sandbox plays. The routers are made anew at a reset, so they may keep state of their own. */
export const services: Service[] = [
  { path: servicePaths.remoteConfig, createRouter: createRemoteConfig },
  { path: servicePaths.records, createRouter: createRecords },
  { path: servicePaths.pushStream, createRouter: createPushStream },
];

/** Whether an address belongs to a service, so that no file or page of the app is looked for there. */
export const isServicePath = (path: string) =>
  Object.values(servicePaths).some((start) => path === start || path.startsWith(`${start}/`));
