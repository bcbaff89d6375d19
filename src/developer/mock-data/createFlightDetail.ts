const BASE_FARE = 100;
const TAXES = [30, 14, 6];
const SUB_TOTAL = TAXES.reduce((sum, tax) => sum + tax);

const createPrice = (
  priceType: string,
  code: string,
  value: number,
  subtotalCode: string | null,
) => ({
  priceType,
  code,
  value,
  subtotalCode,
  originalValue: 0,
  originalCurrency: null,
  percentage: 0,
});

/** Each total is followed by its parts, which name it by its code. */
const priceComponents = [
  createPrice("GROSS_PRICE", "TOTAL", BASE_FARE + SUB_TOTAL, null),
  createPrice("NET_PRICE", "FARE", BASE_FARE, "TOTAL"),
  createPrice("SUB_TOTAL", "TAXES", SUB_TOTAL, "TOTAL"),
  ...TAXES.map((tax, index) => createPrice("TAX", `TAX${index + 1}`, tax, "TAXES")),
];

const createAllowance = (maxWeight: number) => ({
  concept: "WEIGHT",
  maxWeight,
  maxPieces: 1,
  carrierInfoSupplied: true,
});

/** What a passenger of a mock booking has on the outbound flight: the fare and the free baggage. */
export const createFlightDetail = () => ({
  paxItemDetailType: "FlightJourneyPaxItemDetail" as const,
  itemRef: { itemIndex: 0 },
  state: null,
  quantity: 0,
  priceComponents: null,
  locked: false,
  journeyDetails: [
    {
      journeyRef: { journeyId: "I0J0" },
      state: null,
      paymentDetails: null,
      priceComponents,
      segmentDetails: [
        {
          segmentRef: { segmentId: "I0J0S0" },
          state: "OK",
          ticket: null,
          freeBaggageAllowance: {
            freeCarryOn: createAllowance(8),
            freeBaggage: createAllowance(20),
          },
          apisDetail: { isDocs: false, isDoca: false, isDoco: false, isDocn: false, apisItems: [] },
          pdlDetails: null,
        },
      ],
    },
  ],
});
