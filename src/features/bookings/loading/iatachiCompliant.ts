import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";

/** Whether the airline's check-in system knows the carrier's flights. */
export const iatachiCompliant = (carrier: string | null | undefined): boolean =>
  Boolean(carrier) &&
  getConfigValue(ConfigValues.IATCHI_INTERLINE_CODES).includes(String(carrier).toUpperCase());
