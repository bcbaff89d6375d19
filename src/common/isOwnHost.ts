import { getBuildVariable } from "./buildVariables";

/** Whether a host belongs to the airline. A laptop's own name plays the airline's hosts. */
export function isOwnHost(host: string): boolean {
  const name = host.toLowerCase();
  return [getBuildVariable("WEB_DOMAIN"), getBuildVariable("API_DOMAIN"), "localhost"].some(
    (domain) => domain !== "" && (name === domain || name.endsWith(`.${domain}`)),
  );
}
