/** What a leg reports of its operation; the app acts on a cancellation only. */
export const DOTOperationalState = {
  NEW: "NEW",
  SKD: "SKD",
  ETD: "ETD",
  NXI: "NXI",
  OUT: "OUT",
  DEP: "DEP",
  ON: "ON",
  ARR: "ARR",
  DIV: "DIV",
  RTR: "RTR",
  CNL: "CNL",
  RTO: "RTO",
  DEL: "DEL",
  RRT: "RRT",
  TIM: "TIM",
  EQT: "EQT",
  ISK: "ISK",
} as const;
export type DOTOperationalState = (typeof DOTOperationalState)[keyof typeof DOTOperationalState];
