/** The sending system's codes. They choose the label of a message's link button and nothing else. */
export const PNSTechnicalCode = {
  FCDLY: "FCDLY",
  INACI: "INACI",
  INAPIS: "INAPIS",
  INCIBP: "INCIBP",
  INDSES: "INDSES",
  INDSVS: "INDSVS",
  INDSAU: "INDSAU",
  INDSSA: "INDSSA",
  INDSBC: "INDSBC",
  INCI24: "ONLINE_CHECKIN_AVAILABLE",
  HRAIPH: "HRAIPH",
  FAAITC: "FAAITC",
  FAAIGC: "FAAIGC",
  FAFLFD: "FAFLFD",
  FAFLCN: "FAFLCN",
  FAFLDT: "FAFLDT",
  OFASHO: "OFASHO",
  INMAWM: "INMAWM",
  INMANT: "INMANT",
  NONE: "NONE",
} as const;
export type PNSTechnicalCode = (typeof PNSTechnicalCode)[keyof typeof PNSTechnicalCode];
