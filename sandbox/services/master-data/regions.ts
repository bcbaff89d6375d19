/*
 * Sorts airports into regions and takes the region names from the texts. The airports are plain
 * ids and are added only when embed asks for them.
 */
import type { Region } from "../../../src/services/backend/master-data/records";
import { findText, type TextLanguage } from "../../texts";

/**
 * Each key is the region's id and also part of its text key. Region and airport ids are separate:
 * SEA is a region here and also an airport within NAM.
 */
const airportsByRegion: Record<string, string[]> = {
  AFR: ["CPT", "MBA", "WDH", "ZNZ"],
  BAL: ["IBZ", "MAH", "PMI"],
  CAN: ["ACE", "FUE", "LPA", "SPC", "TFS"],
  CRB: ["BGI", "CUN", "MBJ", "PUJ", "SJO", "VRA"],
  EGY: ["HRG", "RMF", "SSH"],
  GRC: ["CFU", "CHQ", "HER", "JTR", "KGS", "RHO", "SKG", "ZTH"],
  IND: ["MLE", "MRU", "SEZ"],
  NAM: ["ANC", "JFK", "LAS", "LAX", "MIA", "PDX", "SEA", "SFO", "YHZ", "YVR", "YYC", "YYZ"],
  SEA: ["BKK", "HKT"],
  TUR: ["AYT", "DLM"],
};

export const listRegions = (language: TextLanguage, embed: readonly string[] = []): Region[] =>
  Object.entries(airportsByRegion).map(([id, airports]) => {
    const cmsKey = `regions/${id}`;
    const name = findText(language, cmsKey);
    return { id, name, cmsKey, ...(embed.includes("airports") && { airports }) };
  });
