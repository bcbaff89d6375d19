import type { FlightProductDetail } from "@/services/backend/flight-search/records";

/** Their titles stand under the same names in the namespace "flightProducts". */
export const ProductCategory = {
  BAGGAGE: "BAGGAGE",
  FLEXIBILITY: "FLEXIBILITY",
  CHECK_IN: "CHECK_IN",
  PRIORITY: "PRIORITY",
  COMFORT: "COMFORT",
  MEALS_BEVERAGES: "MEALS_BEVERAGES",
  ENTERTAINMENT: "ENTERTAINMENT",
  SUSTAINABILITY: "SUSTAINABILITY",
} as const;

export interface ProductCategorySection {
  /** Absent for products without a category. */
  title?: string;
  data: FlightProductDetail[];
  index: number;
}

/** One section per category, in the order in which they first occur. */
export const categorizeProductDetails = (
  products: FlightProductDetail[],
): ProductCategorySection[] => {
  const sections = new Map<string | undefined, FlightProductDetail[]>();
  for (const product of products) {
    const category = product.customCategory ?? undefined;
    sections.set(category, [...(sections.get(category) ?? []), product]);
  }
  return [...sections].map(([title, data], index) => ({ title, data, index }));
};
