/** A return flight may begin, or end, at another airport of the same group. */
export const openJawGroups = [
  ["FRA", "MUC", "DUS", "HAM", "BER", "STR", "HAJ", "LEJ"],
  ["PMI", "IBZ", "MAH"],
  ["LPA", "TFS", "FUE", "ACE", "SPC"],
  ["HRG", "RMF"],
  ["LAS", "LAX", "SFO"],
  ["SEA", "PDX", "YVR", "YYC"],
];
