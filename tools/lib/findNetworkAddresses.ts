import { networkInterfaces } from "node:os";

/** The names under which other devices reach this machine; none without a network. */
export const findNetworkAddresses = (): string[] =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter(({ family, internal }) => family === "IPv4" && !internal)
    .map(({ address }) => address);
