import { clientsClaim } from "workbox-core";
import { PrecacheController, type PrecacheEntry, PrecacheRoute } from "workbox-precaching";
import { registerRoute } from "workbox-routing";
import { hashedName, isServicePath } from "../../sandbox/addresses";

/** All files of one version of the app; the build puts the list in. */
declare const APP_FILES: PrecacheEntry[];

interface LifecycleEvent extends Event {
  waitUntil(work: Promise<unknown>): void;
}
declare const self: {
  addEventListener(type: "install" | "activate", listener: (event: LifecycleEvent) => void): void;
  registration: ServiceWorkerRegistration;
};

const PAGE = "/index.html";
const LONGEST_WAIT_FOR_PAGE = 3_000;

// Otherwise the tab that has brought the files would go without them until it is loaded anew.
clientsClaim();

const files = new PrecacheController({
  plugins: [
    {
      /** The browser's own cache may hold a file that once came broken, for as long as files last there. */
      handlerDidError: async ({ event, request }) =>
        event?.type === "install" && request.cache === "default"
          ? files.strategy.handle({ event, request: new Request(request, { cache: "reload" }) })
          : undefined,
    },
  ],
});
files.addToCacheList(APP_FILES);

/** Holds one page for all versions: that of the newest one that was kept whole. */
const openNewestPage = () => caches.open("newest-page");

const leavePage = async () => {
  const page = await files.matchPrecache(PAGE);
  if (!page) throw new Error("The page hasn't been kept");
  await (await openNewestPage()).put(PAGE, page);
};

self.addEventListener("install", (event) => event.waitUntil(files.install(event).then(leavePage)));

self.addEventListener("activate", (event) => {
  // The clean-up would take files of the version that is just coming, which later does it itself.
  if (self.registration.installing) return;
  // First, since in a full browser only the clean-up makes room for the page.
  event.waitUntil(files.activate(event).then(leavePage));
});

const wait = (milliseconds: number) =>
  new Promise<undefined>((resolve) => setTimeout(resolve, milliseconds));

/** Servers that fail or take too long don't keep anybody from the app. */
const fetchPage = async (request: Request) => {
  const answer = fetch(request).catch(() => undefined);
  const answerInTime = await Promise.race([answer, wait(LONGEST_WAIT_FOR_PAGE)]);
  if (answerInTime && answerInTime.status < 500) return answerInTime;
  return (await (await openNewestPage()).match(PAGE)) ?? (await answer) ?? Response.error();
};

/** The app's one page, whichever address it is opened at; websites in frames are no documents of their own. */
registerRoute(
  ({ request, sameOrigin, url }) =>
    sameOrigin && request.destination === "document" && !isServicePath(url.pathname),
  ({ request }) => fetchPage(request),
);

registerRoute(new PrecacheRoute(files, { directoryIndex: "" }));

/** A newer version waits until the last tab is closed, but its page may be here already and need its files. */
registerRoute(
  ({ sameOrigin, url }) =>
    sameOrigin && !isServicePath(url.pathname) && hashedName.test(url.pathname),
  async ({ request }) => (await caches.match(request)) ?? fetch(request),
);
