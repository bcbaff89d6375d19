import { belongsToDomains } from "@/common/isOwnHost";

/** Whether a page lies on one of the domains and came on a way that nobody can have changed it on. */
export const isOwnPage = (address: string, domains: readonly string[]): boolean => {
  try {
    const { protocol, hostname } = new URL(address);
    const isSafe = protocol === "https:" || (protocol === "http:" && hostname === "localhost");
    return isSafe && belongsToDomains(hostname, domains);
  } catch {
    return false;
  }
};
