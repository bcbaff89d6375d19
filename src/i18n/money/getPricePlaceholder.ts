import { getStoreConnection } from "../storeConnection";

/** Stands where a price isn't there yet. */
export const getPricePlaceholder = () =>
  `---${getStoreConnection()?.getNumberFormatSettings()?.decimalSeparator ?? ","}--`;
