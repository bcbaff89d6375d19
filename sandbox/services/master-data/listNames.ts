/*
 * Derives aircraft types and carriers from the texts, so adding a text adds a record. Only
 * carriers carry a name and depend on the language.
 */
import type { AircraftType, Carrier } from "../../../src/services/backend/master-data/records";
import { listTexts, type TextLanguage } from "../../texts";

/** These lists hold whatever the texts name. */
export const listAircraftTypes = (): AircraftType[] =>
  listTexts("en", "aircraftTypes").map(([id]) => ({ id, cmsKey: `aircraftTypes/${id}` }));

export const listCarriers = (language: TextLanguage): Carrier[] =>
  listTexts(language, "carriers").map(([id, name]) => ({ id, name, cmsKey: `carriers/${id}` }));
