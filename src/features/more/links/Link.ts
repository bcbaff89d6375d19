/** The pages that the app leads to: the airline's website, and a few of others'. */
export const Link = {
  privacy: "privacy",
  terms: "terms",
  appr: "appr",
  mobApp: "mobApp",
  feesAndCharges: "feesAndCharges",
  usFeesAndCharges: "usFeesAndCharges",
  usSecure: "usSecure",
  usCustomerCommitment: "usCustomerCommitment",
  usTarmac: "usTarmac",
  searchAndBook: "searchAndBook",
  baggage: "baggage",
  baggageReport: "baggageReport",
  contactUs: "contactUs",
  tevaro: "tevaro",
  faq: "faq",
  x: "x",
  instagram: "instagram",
  facebook: "facebook",
  travelUpdates: "travelUpdates",
  entryRegulations: "entryRegulations",
  safetyPrecautions: "safetyPrecautions",
  partnerAirlines: "partnerAirlines",
  youtube: "youtube",
  newPlaneA330: "newPlaneA330",
  holiday: "holiday",
  hazardousGoods: "hazardousGoods",
} as const;
export type Link = keyof typeof Link;

/** The absolute address of every page in one language. */
export type Links = Record<Link, string>;
