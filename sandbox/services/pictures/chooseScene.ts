/*
 * Maps an airport to the kind of landscape that stands for it.
 */
import { stations } from "../../network";
import type { SceneName } from "./scenes";

const airportsByScene: Partial<Record<SceneName, string>> = {
  beach: "FUE ACE HRG RMF SSH DJE AGA BVC MIA PUJ CUN VRA MBJ BGI SJO ZNZ MRU SEZ HKT MLE",
  canyon: "LAS",
  greekBay: "HER RHO KGS CFU CHQ ZTH JTR SKG LCA",
  mediterraneanBay: "PMI IBZ MAH LPA TFS SPC AGP FAO FNC AYT DLM CTA OLB SPU DBV VAR CPT",
  mountains: "MUC SZG ZRH SEA PDX YVR YYC",
  northernNight: "ANC KEF TOS",
  savanna: "WDH MBA",
};

/** Undefined for places that we don't fly to; the others are cities. */
export const chooseScene = (airportId: string): SceneName | undefined => {
  // Ids are compared exactly, so the code must come in capitals.
  if (!stations.some(({ id }) => id === airportId)) return undefined;
  // This searches for text within a string. The spaces keep a three-letter code from matching
  // across two neighbours, and the first list that contains it wins.
  const found = Object.entries(airportsByScene).find(([, ids]) => ids.includes(airportId));
  return (found?.[0] as SceneName | undefined) ?? "city";
};
