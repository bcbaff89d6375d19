import { stations } from "../../network";

const airportsByPicture = {
  beach: "FUE ACE HRG RMF SSH DJE AGA BVC MIA PUJ CUN VRA MBJ BGI SJO ZNZ MRU SEZ HKT MLE",
  canyon: "LAS",
  "greek-bay": "HER RHO KGS CFU CHQ ZTH JTR SKG LCA",
  "mediterranean-bay": "PMI IBZ MAH LPA TFS SPC AGP FAO FNC AYT DLM CTA OLB SPU DBV VAR CPT",
  mountains: "MUC SZG ZRH SEA PDX YVR YYC",
  "northern-night": "ANC KEF TOS",
  savanna: "WDH MBA",
};

/** For every destination without a picture of its own. */
const DEFAULT_PICTURE = "000";

const CABIN_PICTURE = /^cabin-(economy|premium|business)-(front|side)$/;

/** Places of one kind share a picture. Undefined for those that we don't fly to; the others are cities. */
export const choosePicture = (name: string) => {
  if (CABIN_PICTURE.test(name)) return name;
  if (name === DEFAULT_PICTURE) return "above-the-clouds";
  const airportId = name.toUpperCase();
  if (!stations.some(({ id }) => id === airportId)) return undefined;
  const found = Object.entries(airportsByPicture).find(([, ids]) => ids.includes(airportId));
  return found?.[0] ?? "city";
};
