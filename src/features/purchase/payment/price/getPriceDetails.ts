import type { FlightSearchSelectedData } from "@/features/flight-search";
import type { PriceComponent } from "@/services/backend/flight-offer/vacancyRecords";

export type PriceDetails = Partial<Record<PriceComponent["type"], PriceComponent[]>>;

const paxTypes = ["ADULT", "ADOLESCENT", "CHILD", "INFANT"] as const;

/**
 * The taxes and supplements of the chosen fares for all who travel, summed by code. The cart knows the
 * passengers by the fares that they fly at, which differ from those of the search for young adults.
 */
export const getPriceDetails = ({
  cart,
  journeyType,
  tariff,
  outboundVacancy,
  inboundVacancy,
}: FlightSearchSelectedData): PriceDetails => {
  const legs = [
    { flight: outboundVacancy, fareIds: tariff.outbound },
    // A search that became a one-way one may still hold the flight back.
    { flight: journeyType === "ONE_WAY" ? undefined : inboundVacancy, fareIds: tariff.inbound },
  ];
  const sums = new Map<string, { component: PriceComponent; hundredths: number }>();
  for (const paxType of paxTypes) {
    const count = cart?.pax?.filter(({ paxTypeId }) => paxTypeId === paxType).length ?? 0;
    for (const { flight, fareIds } of legs) {
      const fare = flight?.vacancies.find(({ id }) => id === fareIds[paxType]);
      for (const component of fare?.priceComponents ?? []) {
        const { code, value } = component;
        const sum = sums.get(code) ?? { component, hundredths: 0 };
        sums.set(code, { ...sum, hundredths: sum.hundredths + Number(value) * 100 * count });
      }
    }
  }

  const details: PriceDetails = {};
  for (const { component, hundredths } of sums.values()) {
    const { originalValue: _, ...fields } = component;
    if (fields.type === "NET_PRICE") continue;
    const value = (Math.round(hundredths) / 100).toFixed(2);
    details[fields.type] = [...(details[fields.type] ?? []), { ...fields, value }];
  }
  return details;
};
