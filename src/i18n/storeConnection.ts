import type { NumberFormatSettings } from "@/services/platform/numberFormat";
import type { LocaleRecord } from "./locales";

export type StoreConnection = {
  getNumberFormatSettings: () => NumberFormatSettings | undefined;
  setPreferredLocale: (locale: LocaleRecord) => void;
};

let connection: StoreConnection | undefined;

/** Called once by the store's module, which lies further down and can't be imported here. */
export const connectStore = (storeConnection: StoreConnection) => {
  connection = storeConnection;
};

export const getStoreConnection = () => connection;
