import { clientsClaim } from "workbox-core";
import { matchPrecache, type PrecacheEntry, precacheAndRoute } from "workbox-precaching";
import { registerRoute } from "workbox-routing";
import { NetworkOnly } from "workbox-strategies";
import { hashedName, isServicePath } from "../../sandbox/addresses";

/** All files of one version of the app; the build puts the list in. */
declare const APP_FILES: PrecacheEntry[];

const SECONDS_FOR_NEWEST_PAGE = 3;

// Otherwise the tab that has brought the files would go without them until it is loaded anew.
clientsClaim();

/** The app's one page, whichever address it is opened at; websites in frames are no documents of their own. */
registerRoute(
  ({ request, sameOrigin, url }) =>
    sameOrigin && request.destination === "document" && !isServicePath(url.pathname),
  new NetworkOnly({
    networkTimeoutSeconds: SECONDS_FOR_NEWEST_PAGE,
    plugins: [{ handlerDidError: () => matchPrecache("/index.html") }],
  }),
);

precacheAndRoute(APP_FILES, { directoryIndex: "" });

/** A newer version waits until the last tab is closed, but its page may be here already and need its files. */
registerRoute(
  ({ sameOrigin, url }) =>
    sameOrigin && !isServicePath(url.pathname) && hashedName.test(url.pathname),
  async ({ request }) => (await caches.match(request)) ?? fetch(request),
);
