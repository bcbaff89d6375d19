import type * as phone from "./keychain";

const getName = (service: string) => `keychain:${service}`;

/** Browsers have no keychain: what is kept here is safe from other origins only. */
export const keychain: typeof phone.keychain = {
  getSecret: async (service) => localStorage.getItem(getName(service)),
  setSecret: async (service, secret) => localStorage.setItem(getName(service), secret),
  removeSecret: async (service) => localStorage.removeItem(getName(service)),
};
