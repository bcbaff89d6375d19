import { getOwnDomains } from "@/common/isOwnHost";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

const WEBSITE_ADDRESSES = [ConfigValues.WEBSITE_HOST, ConfigValues.BASE_URL, ConfigValues.LINK_OCI];

const getHosts = (address: string) => (URL.canParse(address) ? [new URL(address).hostname] : []);

/** The airline's own domains and the hosts that the configuration names for its website. */
export const getTrustedDomains = (): string[] => [
  ...getOwnDomains(),
  ...WEBSITE_ADDRESSES.flatMap((key) => getHosts(getConfigValue(key))),
];
