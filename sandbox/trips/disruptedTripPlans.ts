import { flight, passenger, type TripPlan } from "./tripPlans";

/** Trips whose next flights don't go as planned, or are told at an odd moment. */
export const disruptedTripPlans: TripPlan[] = [
  {
    name: "in-the-air",
    about: "Düsseldorf - Frankfurt - Cancún; the first flight has landed, the second is in the air",
    bookingCode: "71340162",
    recordLocator: "LZMWPK",
    isCheckedIn: true,
    passengers: [passenger("MRS", "Ylva", "Sandberg"), passenger("MR", "Ruben", "Sandberg")],
    journeys: [
      [
        flight("QV 1124", "DUS-FRA", { inHours: -4 }, 55, "320"),
        flight("QV 2142", "FRA-CUN", { afterMinutes: 95 }, 690, "339"),
      ],
    ],
  },
  {
    name: "past-midnight",
    about: "Frankfurt - Fuerteventura tomorrow at 23:10, so late that it leaves after midnight",
    bookingCode: "71340945",
    recordLocator: "TQGNXA",
    passengers: [passenger("MR", "Davide", "Fontana")],
    journeys: [
      [{ ...flight("QV 1438", "FRA-FUE", { inDays: 1, at: "23:10" }, 285, "321"), delay: 95 }],
    ],
  },
  {
    name: "still-waiting",
    about:
      "Hamburg - Munich, checked in; it should have landed by now and leaves in two hours at the earliest",
    bookingCode: "71341387",
    recordLocator: "WHVRDE",
    isCheckedIn: true,
    passengers: [passenger("MRS", "Elin", "Marquardt")],
    journeys: [[{ ...flight("QV 1182", "HAM-MUC", { inHours: -3 }, 80, "320"), delay: 300 }]],
  },
  {
    name: "early",
    about: "Munich - Ibiza in 7 hours, 25 minutes earlier than planned; check-in is open",
    bookingCode: "71342208",
    recordLocator: "PKCJZM",
    passengers: [passenger("MR", "Levin", "Okafor")],
    journeys: [[{ ...flight("QV 1536", "MUC-IBZ", { inHours: 7 }, 130, "320"), delay: -25 }]],
  },
  {
    name: "flight-cancelled",
    about:
      "Hamburg - Kos in 10 hours and back; the flight there was late first and is cancelled now",
    bookingCode: "71342996",
    recordLocator: "GXTLBH",
    passengers: [passenger("MRS", "Paulina", "Wójcik"), passenger("MR", "Jan", "Wójcik")],
    journeys: [
      [
        {
          ...flight("QV 1674", "HAM-KGS", { inHours: 10 }, 210, "321"),
          delay: 40,
          isCancelled: true,
        },
      ],
      [flight("QV 1675", "KGS-HAM", { inDays: 7, at: "15:20" }, 220, "321")],
    ],
  },
  {
    name: "feeder-cancelled",
    about:
      "Frankfurt - Munich - Palma, a couple checked in; the flight to Munich in 5 hours is cancelled, the one from there leaves as planned",
    bookingCode: "71345038",
    recordLocator: "RFWTKN",
    isCheckedIn: true,
    passengers: [passenger("MRS", "Carlotta", "Wendt"), passenger("MR", "Ole", "Wendt")],
    journeys: [
      [
        { ...flight("QV 1126", "FRA-MUC", { inHours: 5 }, 60, "320"), isCancelled: true },
        flight("QV 1512", "MUC-PMI", { afterMinutes: 180 }, 130, "320"),
      ],
    ],
  },
  {
    name: "cancelled-ahead",
    about:
      "Düsseldorf - Larnaca in 5 days and back; the flight there is cancelled already, and passenger information is missing",
    bookingCode: "71343164",
    recordLocator: "BVKRDN",
    passengers: [passenger("MR", "Emre", "Falkenberg")],
    journeys: [
      [
        {
          ...flight("QV 1686", "DUS-LCA", { inDays: 5, at: "10:35" }, 215, "321"),
          isCancelled: true,
        },
      ],
      [flight("QV 1687", "LCA-DUS", { inDays: 12, at: "15:10" }, 235, "321")],
    ],
  },
  {
    name: "no-gate",
    about: "Düsseldorf - Madeira in 18 hours; nobody knows the gate yet",
    bookingCode: "71343751",
    recordLocator: "DNRQFS",
    passengers: [passenger("MRS", "Hanne", "Vestergaard")],
    journeys: [
      [
        {
          ...flight("QV 1592", "DUS-FNC", { inHours: 18 }, 255, "321"),
          gates: { printed: "", latest: "" },
        },
      ],
    ],
  },
  {
    name: "half-past-midnight",
    about: "Bangkok - Frankfurt the day after tomorrow at 00:30, which is another day elsewhere",
    bookingCode: "71344420",
    recordLocator: "MCHVYL",
    passengers: [passenger("MR", "Arthit", "Brandner")],
    journeys: [[flight("QV 2365", "BKK-FRA", { inDays: 2, at: "00:30" }, 700, "339")]],
  },
];
