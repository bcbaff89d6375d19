/** The clusters of the text service; a loaded one becomes the namespace of its id. */
export const ContentType = {
  aircraft: "AIRCRAFT",
  airports: "AIRPORT",
  carriers: "CARRIER",
  compartment: "COMPARTMENT",
  countries: "COUNTRY",
  dot: "DOT",
  insurance: "INSURANCE",
  price: "PRICE",
  region: "REGION",
  ssr: "SSR",
  ssr_cluster: "SSR_CLUSTER",
} as const;
export type ContentType = (typeof ContentType)[keyof typeof ContentType];

/** What the text service reports for each cluster; hashes are only compared. */
export type ClusterHashes = Record<ContentType, string>;
