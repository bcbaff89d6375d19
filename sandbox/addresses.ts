/** Where each service lies below its host. Several services may share one address, as the app sees them. */
export const servicePaths = {
  remoteConfig: "/remote-config",
  records: "/records",
  pushStream: "/push-stream",
  identityPool: "/identity-pool",
  /** Booking and common service. */
  api: "/api",
  /** The typed services: cart, delivery, master data and the others. */
  services: "/services",
  onlineCheckIn: "/online-check-in",
  website: "/website",
  /** The website's pictures of the destinations. */
  photos: "/photos",
  content: "/content",
  /** The same service with other destinations, for testers. */
  contentTest: "/content-test",
  sisterAirline: "/sister-airline",
  /** Websites of others, such as the social networks. */
  outsidePages: "/outside",
} as const;

/** Whether an address belongs to a service, so that no file or page of the app is looked for there. */
export const isServicePath = (path: string) =>
  Object.values(servicePaths).some((start) => path === start || path.startsWith(`${start}/`));

/** Names that change with their file's content. */
export const hashedName = /[.-][0-9a-f]{32}(@\dx)?\.\w+$/;

const loopbackNames = ["localhost", "127.0.0.1", "[::1]"];

/**
 * The airline's own host and the one that plays everybody else's, as seen by whoever sent the request.
 * A phone or emulator reaches this machine under one name only, which then plays both.
 */
export const hostsFor = (requestUrl: string) => {
  const { protocol, hostname, port, origin } = new URL(requestUrl);
  if (!loopbackNames.includes(hostname)) return { airline: origin, outside: origin };
  const addressOf = (name: string) => `${protocol}//${name}${port && `:${port}`}`;
  return { airline: addressOf("localhost"), outside: addressOf("127.0.0.1") };
};
