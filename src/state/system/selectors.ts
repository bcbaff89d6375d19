/*
 * Reads single values of the system slice from the root state; both tariff selectors give
 * undefined as long as no tariffs are stored.
 */
import type { RootState } from "../RootState";

export const selectPreferredCurrency = ({ system }: RootState) => system.preferredCurrency;
export const selectPreferredLocaleId = ({ system }: RootState) => system.preferredLocale.id;
export const selectAvailableTariffs = ({ system }: RootState) => system.availableTariffs?.tariffs;
export const selectAvailableCompartments = ({ system }: RootState) =>
  system.availableTariffs?.compartments;
export const selectInstallationId = ({ system }: RootState) => system.installationID;
