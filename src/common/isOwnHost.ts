import { getBuildVariable } from "./buildVariables";

/** Whether a host is one of the domains or lies below one. */
export function belongsToDomains(host: string, domains: readonly string[]): boolean {
  const name = host.toLowerCase();
  return domains.some(
    (domain) => domain !== "" && (name === domain || name.endsWith(`.${domain}`)),
  );
}

/** The domains that belong to the airline. A laptop's own name plays the airline's hosts. */
export const getOwnDomains = (): string[] => [
  getBuildVariable("WEB_DOMAIN"),
  getBuildVariable("API_DOMAIN"),
  "localhost",
];

export const isOwnHost = (host: string): boolean => belongsToDomains(host, getOwnDomains());
