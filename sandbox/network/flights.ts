/** Where journeys with a change of aircraft meet. */
export const HUB = "FRA";

/** Airports with flights of our own in Germany. */
export const bases = ["FRA", "MUC", "DUS", "HAM", "BER", "STR", "HAJ", "LEJ"];

/** Partners bring passengers to and from the hub; these legs aren't sold alone. */
export const feederAirports = [
  "BRE",
  "CGN",
  "NUE",
  "VIE",
  "SZG",
  "ZRH",
  "AMS",
  "CPH",
  "PRG",
  "LHR",
  "MAN",
];
export const feederRailwayStations = ["QKL", "QDU", "ZWS"];
export const feederBusStations = ["XER"];

/** Destinations by area, each with the airports that have non-stop flights there and back. */
export const nonStopFlights = {
  EUROPE: {
    PMI: bases,
    IBZ: ["FRA", "DUS", "MUC"],
    MAH: ["FRA", "DUS"],
    LPA: bases,
    TFS: bases,
    FUE: bases,
    ACE: ["FRA", "DUS", "HAM", "MUC"],
    SPC: ["FRA", "DUS"],
    AGP: ["FRA", "DUS"],
    FAO: ["FRA", "DUS"],
    FNC: ["FRA", "DUS", "HAM", "MUC"],
    HER: bases,
    RHO: bases,
    KGS: bases,
    CFU: ["FRA", "DUS", "HAM", "MUC"],
    CHQ: ["FRA", "DUS", "MUC"],
    ZTH: ["FRA", "DUS", "MUC"],
    JTR: ["FRA", "DUS", "MUC"],
    SKG: ["FRA", "STR"],
    AYT: bases,
    DLM: ["FRA", "DUS"],
    HRG: bases,
    RMF: ["FRA", "DUS", "MUC"],
    SSH: ["FRA", "MUC"],
    LCA: ["FRA", "DUS"],
    CTA: ["FRA", "MUC"],
    OLB: ["FRA", "DUS"],
    SPU: ["FRA", "DUS"],
    DBV: ["FRA", "MUC"],
    VAR: ["FRA", "LEJ"],
    DJE: ["FRA", "DUS"],
    AGA: ["FRA", "DUS"],
    BVC: ["FRA"],
    KEF: ["FRA"],
    TOS: ["FRA"],
  },
  AMERICA: {
    JFK: ["FRA"],
    MIA: ["FRA"],
    LAS: ["FRA"],
    LAX: ["FRA"],
    SFO: ["FRA"],
    SEA: ["FRA"],
    PDX: ["FRA"],
    ANC: ["FRA"],
    YVR: ["FRA"],
    YYC: ["FRA"],
    YYZ: ["FRA"],
    YHZ: ["FRA"],
    PUJ: ["FRA", "DUS", "MUC"],
    CUN: ["FRA", "DUS", "MUC"],
    VRA: ["FRA"],
    MBJ: ["FRA"],
    BGI: ["FRA"],
    SJO: ["FRA"],
  },
  AFRICA: {
    CPT: ["FRA"],
    WDH: ["FRA"],
    MBA: ["FRA"],
    ZNZ: ["FRA"],
    MRU: ["FRA", "MUC"],
    SEZ: ["FRA"],
  },
  ASIA: {
    BKK: ["FRA"],
    HKT: ["FRA"],
    MLE: ["FRA", "DUS", "MUC"],
    DXB: ["FRA"],
  },
};
