/*
 * Brings the routers of the sandbox together in one table of paths and factories. An entry holds a
 * function rather than a finished router, so whoever mounts the table decides when the routers are
 * built and hands the same state to them all. What must outlast a single router, or be seen by
 * several, therefore belongs in that state. The two content entries run the same factory on
 * different lists of destinations.
 */
import type { Hono } from "hono";
import { servicePaths } from "../addresses";
import type { SandboxState } from "../SandboxState";
import { createApis } from "./apis";
import { createBookings } from "./bookings";
import { createCarts } from "./cart";
import { createCheckInSummaries } from "./checkInSummaries";
import { createCheckouts } from "./checkout";
import { createContent } from "./content";
import { testDestinations, topDestinations } from "./content/topDestinations";
import { createDelivery } from "./delivery";
import { createFlightOffer } from "./flight-offer";
import { createFlightSearch } from "./flight-search";
import { createIdentityPool } from "./identity-pool";
import { createInbox } from "./inbox";
import { createLogging } from "./logging";
import { createMasterData } from "./master-data";
import { createOnlineCheckIn } from "./online-check-in";
import { createOutsidePages } from "./outside-pages";
import { createPictures } from "./pictures";
import { createPushNotifications } from "./pushNotifications";
import { createPushStream } from "./pushStream";
import { createRecords } from "./records";
import { createRemoteConfig } from "./remoteConfig";
import { createServiceBookings } from "./serviceBookings";
import { createTextService } from "./textService";
import { createWebsite } from "./website";

/**
 * A new service needs an entry in the table below; importing its factory alone does not make it
 * reachable.
 */
interface Service {
  /**
   * Need not be unique: eight entries share servicePaths.services, so the endpoints of their
   * routers have to differ. If two declared the same method and path, the one mounted first would
   * answer.
   */
  path: string;
  /**
   * Must build a new router on each call, since one kept at module level would carry its state
   * over a reset. Factories without use for the state, such as createLogging, simply take no
   * parameter.
   */
  createRouter: (state: SandboxState) => Hono;
}

/** Every service the sandbox plays. The routers are made anew at a reset, so they may keep state of their own. */
export const services: Service[] = [
  { path: servicePaths.remoteConfig, createRouter: createRemoteConfig },
  { path: servicePaths.records, createRouter: createRecords },
  { path: `${servicePaths.api}/booking/v0`, createRouter: createBookings },
  { path: `${servicePaths.api}/apis/v0`, createRouter: createApis },
  { path: `${servicePaths.api}/common/v0`, createRouter: createTextService },
  { path: `${servicePaths.api}/serviceBooking/v0`, createRouter: createServiceBookings },
  { path: `${servicePaths.api}/checkin/v0`, createRouter: createCheckInSummaries },
  { path: `${servicePaths.api}/notifications`, createRouter: createInbox },
  { path: servicePaths.onlineCheckIn, createRouter: createOnlineCheckIn },
  { path: servicePaths.pushStream, createRouter: createPushStream },
  { path: servicePaths.services, createRouter: createMasterData },
  { path: servicePaths.services, createRouter: createLogging },
  { path: servicePaths.services, createRouter: createPushNotifications },
  { path: servicePaths.services, createRouter: createDelivery },
  { path: servicePaths.services, createRouter: createFlightOffer },
  { path: servicePaths.services, createRouter: createFlightSearch },
  { path: servicePaths.services, createRouter: createCarts },
  { path: servicePaths.services, createRouter: createCheckouts },
  { path: servicePaths.content, createRouter: () => createContent(topDestinations) },
  { path: servicePaths.contentTest, createRouter: () => createContent(testDestinations) },
  { path: servicePaths.photos, createRouter: createPictures },
  { path: servicePaths.outsidePages, createRouter: createOutsidePages },
  { path: servicePaths.website, createRouter: createWebsite },
  { path: servicePaths.identityPool, createRouter: createIdentityPool },
];
