/*
 * Holds a list of sample bookings in which flights and ages are given relative to the present, and
 * the helpers that write out their recurring parts. buildTrips reads the list together with the
 * disrupted trips, which use the same two helpers for flights and passengers, and puts real times
 * in place of the rules. What a passenger still owes at the check-in follows from two fields set
 * side by side here, the requirements and the travel data. The list is made once, when the module
 * loads, and builds work on copies of its passengers.
 */
import { addYears, format } from "date-fns";
import type { DepartureRule, FlightPlan } from "./scheduleJourney";
import type { Passenger, Trip } from "./Trip";
import type { RequirementName, TravelData } from "./travelData";

/**
 * An age instead of a date of birth keeps people in the group that their salutation names,
 * whenever the trip is built. The child of "passport-data" with 91 months stays seven years and
 * seven months old, the infant with 10 months stays below one year; fixed dates would let both
 * grow out of it. buildTrips subtracts the months from its own moment and drops the age. The
 * dateOfBirth inside travelData is another field, told by the passenger, and is passed on as
 * written.
 */
export interface PassengerPlan extends Omit<Passenger, "dateOfBirth"> {
  /** Absent when the booking holds no date of birth. */
  ageInMonths?: number;
}

/**
 * Replaces only the two lists that need working out. buildTrips copies the other fields as they
 * stand, so a new optional field of Trip can be set in a plan and reaches the built trip without a
 * change there; isCheckedIn is the exception, which is used up and not copied. findTrip returns
 * the first trip that fits a code and a last name, so two plans that share both would hide the
 * later one.
 */
export interface TripPlan extends Omit<Trip, "journeys" | "passengers"> {
  /**
   * The order matters, because a position in this list is the place by which extras, seats,
   * checked-in and refused passengers are known. In "united-states" the extras with place 1 belong
   * to the second adult; somebody put in front would take them over. The first passenger also gets
   * the additional bag in listExtras and lends the last name to the trip's offer. Places decide
   * the seats given at the check-in too: flight 1504 leads to row 8 + 1504 % 20 = 12, so place 0
   * gets 12A and place 1 gets 12B.
   */
  passengers: PassengerPlan[];
  /**
   * Connecting flights have to stand in flying order, as afterMinutes counts from the arrival of
   * the one before. In "connection" the first leaves in 300 minutes and takes 70, the second
   * follows 110 later, 480 minutes or 8 hours from now. Each journey is worked out on its own, so
   * afterMinutes on its first flight would count from now and not from the outbound arrival.
   * Negative values lie in the past: in "just-back" the flight home left 52 hours ago and took 290
   * minutes, so it landed 47 hours and 10 minutes ago, just inside two days.
   */
  journeys: FlightPlan[][];
  /** Everybody on the outbound journey. */
  isCheckedIn?: boolean;
}

/**
 * Writes the part that every flight needs; cabin, gates, delay, stop and the like are added by
 * spreading the result into a larger object. The minutes run from departure to final arrival, a
 * stop included, and take no account of time zones, which come in when the times are written out.
 * Leaving out operatedBy means that the selling airline flies as well. "sister-airline" is sold as
 * QV 6112 but operated as QP 9112, so isOwnFlight turns it down and its check-in never opens here.
 */
export const flight = (
  name: string,
  route: `${string}-${string}`,
  departs: DepartureRule,
  minutes: number,
  aircraft: string,
  operatedBy = name,
): FlightPlan => {
  // The type asks for a hyphen but not for real airport codes; those are looked up only when the
  // journey is scheduled. Anything after a second hyphen would be dropped.
  const [from = "", to = ""] = route.split("-");
  return { flight: name, operatedBy, from, to, departs, minutes, aircraft };
};

/**
 * The gender follows from the salutation unless it is given: MRS makes it female, all others male,
 * CHD and INF included. A girl therefore needs the fourth argument, as the child in "family" has
 * it, while the infant there goes without. The default reads salutation, which has to stay in
 * front of it in the list of parameters. No date of birth is set; plans add ageInMonths beside the
 * result where the booking knows one.
 */
export const passenger = (
  salutation: Passenger["salutation"],
  firstName: string,
  lastName: string,
  gender: Passenger["gender"] = salutation === "MRS" ? "FEMALE" : "MALE",
): Passenger => ({ salutation, firstName, lastName, gender });

/**
 * Gives the two contact fields of the travel data, either as all of it or spread in beside others.
 * The extension is appended as a number, so a leading zero would be lost and a single digit makes
 * the phone number shorter. No requirement tests these fields: a passenger without them, as in
 * "family", has none reported as missing by listMissingCriteria.
 */
const contact = (mailbox: string, extension: number) => ({
  contactEmailAddress: `${mailbox}@mail.example`,
  contactPhoneNumber: `+49 30231250${extension}`,
});

/**
 * Meets the nationality and countryOfResidence requirements and no others. The first passenger of
 * "united-states" has this and contact details against the full list of seven, and so still owes
 * five: address, emergency contact, redress number, passport and visa. Several plans hold this
 * very object, which is harmless to built trips because buildTrips clones each passenger deeply;
 * changing it in place here would change all of those plans.
 */
const german = { nationality: "DEU", countryOfResidence: "DEU" };

/**
 * The order is the one in which listMissingCriteria reports what is missing. Only four of the
 * seven are mandatory there: nationality, country of residence, address and passport. Both
 * passengers of "documents-on-file" meet the whole list, one by a known traveller number in place
 * of a redress number, the other with an emergency contact that is declined. Whoever has no list,
 * like the fourth passenger of "united-states", owes nothing, whatever the travel data hold.
 */
const requirementsOfTheUsa: RequirementName[] = [
  "nationality",
  "countryOfResidence",
  "address",
  "emergencyContact",
  "redressNumber",
  "passport",
  "visa",
];

/**
 * One entry of the documents that the travel data accept, taken from the schema's input type so
 * that a change there shows up here when types are checked. The list itself is optional, hence
 * NonNullable before its element is picked. Within this module the name hides the browser's global
 * Document type.
 */
type Document = NonNullable<TravelData["regulatoryDocuments"]>[number];

/**
 * The expiry lies four years after the module was loaded, so the passport outlasts the flights of
 * the plans, which leave within weeks. It isn't counted from the moment given to buildTrips:
 * building the trips again in the same process keeps the date. A middle name appears only when it
 * is passed in, as in the first of the two passports that one passenger of "documents-on-file"
 * holds; either of them alone would meet the passport requirement. Further fields, such as
 * scanned, are spread in by the plan.
 */
const passport = (
  documentNumber: string,
  issuingCountryCode: string,
  names: Pick<Document, "firstName" | "middleName" | "lastName">,
): Document => ({
  documentType: "PASSPORT",
  documentNumber,
  issuingCountryCode,
  expiryDate: format(addYears(new Date(), 4), "yyyy-MM-dd"),
  ...names,
});

/** Hours instead of days where a trip has to lie inside or outside a window in every time zone. */
export const tripPlans: TripPlan[] = [
  {
    name: "family",
    about:
      "Frankfurt - Palma and back, two adults, a child and an infant; check-in is open and asks how to reach them",
    bookingCode: "71204463",
    recordLocator: "KXWQTB",
    passengers: [
      { ...passenger("MRS", "Miriam", "Bergström"), travelData: german },
      {
        ...passenger("MR", "Tomás", "Bergström"),
        requirements: ["nationality", "countryOfResidence"],
      },
      { ...passenger("CHD", "Lea", "Bergström", "FEMALE"), travelData: german },
      passenger("INF", "Jonah", "Bergström"),
    ],
    journeys: [
      [flight("QV 1504", "FRA-PMI", { inHours: 20 }, 135, "321")],
      [flight("QV 1505", "PMI-FRA", { inDays: 9, at: "18:25" }, 145, "321")],
    ],
  },
  {
    name: "checked-in",
    about:
      "Hamburg - Heraklion and back, a couple in Business Class with bags checked in; their gate has changed since",
    bookingCode: "71226917",
    recordLocator: "VJTMPE",
    isCheckedIn: true,
    passengers: [
      { ...passenger("MR", "Oskar", "Lindqvist"), travelData: contact("oskar.lindqvist", 11) },
      { ...passenger("MRS", "Noor", "Lindqvist"), travelData: contact("noor.lindqvist", 12) },
    ],
    journeys: [
      [
        {
          ...flight("QV 1662", "HAM-HER", { inHours: 9 }, 215, "321"),
          cabin: "BUSINESS",
          gates: { printed: "A17", latest: "C04" },
        },
      ],
      [flight("QV 1663", "HER-HAM", { inDays: 8, at: "14:40" }, 225, "321")],
    ],
  },
  {
    name: "connection",
    about:
      "Hamburg - Frankfurt - Anchorage in 5 hours, three people checked in with all that a pass can say",
    bookingCode: "71248851",
    recordLocator: "MRQHTS",
    isCheckedIn: true,
    passengers: [
      {
        ...passenger("MRS", "Alexandra-Sophie", "Freudenberger-Lindholm"),
        passMarks: {
          lounge: "loungeaccess_allowed",
          loungeName: "Skarvo Lounge B, level 3",
          prio: true,
        },
      },
      {
        ...passenger("MR", "Magnus", "Lindholm"),
        passMarks: { standbyPriorityCode: "Y", ligh: true, cahb: true },
      },
      {
        ...passenger("MRS", "Thea", "Lindholm"),
        passMarks: { tsaPreFlag: "tsa", ligc: true, cshb: true },
      },
    ],
    journeys: [
      [
        flight("QV 1108", "HAM-FRA", { inHours: 5 }, 70, "320"),
        {
          // By the clocks it lands before it has left, also while only one side has summer time.
          ...flight("QV 2030", "FRA-ANC", { afterMinutes: 110 }, 530, "339"),
          cabin: "PREMIUM",
          gates: { printed: "", latest: "" },
          extras: [{ place: 0, code: "OVHB" }],
        },
      ],
    ],
  },
  {
    name: "web-check-in",
    about: "Munich - Corfu in 14 hours, two friends; check-in is open, but only on the website",
    bookingCode: "71209538",
    recordLocator: "LDWGRN",
    hasOnlyWebCheckIn: true,
    passengers: [passenger("MR", "Henrik", "Aasen"), passenger("MRS", "Zoë", "Marchetti")],
    journeys: [
      [flight("QV 1710", "MUC-CFU", { inHours: 14 }, 125, "320")],
      [flight("QV 1711", "CFU-MUC", { inDays: 6, at: "16:05" }, 130, "320")],
    ],
  },
  {
    name: "no-pass",
    about: "Düsseldorf - Faro in 12 hours; whoever checks in gets the boarding pass at the airport",
    bookingCode: "71214806",
    recordLocator: "CQYHZT",
    hasOnlyWebCheckIn: true,
    hasNoPasses: true,
    passengers: [passenger("MRS", "Ingrid", "Solheim")],
    journeys: [[flight("QV 1574", "DUS-FAO", { inHours: 12 }, 185, "320")]],
  },
  {
    name: "infant",
    about: "Hamburg - Faro in 16 hours, a mother with an infant on her lap; check-in is open",
    bookingCode: "71253390",
    recordLocator: "FWNKSD",
    passengers: [
      { ...passenger("MRS", "Solveig", "Nyman"), travelData: contact("solveig.nyman", 31) },
      passenger("INF", "Matteo", "Nyman"),
    ],
    journeys: [[flight("QV 1578", "HAM-FAO", { inHours: 16 }, 205, "320")]],
  },
  {
    name: "one-refused",
    about:
      "Palma - Frankfurt - Vienna in 11 hours; check-in refuses one of two, and a partner airline flies the last part",
    bookingCode: "71268147",
    recordLocator: "SDGVXR",
    passengers: [
      { ...passenger("MR", "Anton", "Reisinger"), travelData: contact("anton.reisinger", 41) },
      {
        ...passenger("MRS", "Clara", "Reisinger"),
        travelData: contact("clara.reisinger", 42),
        denialCause: "The name has to be compared with the travel document.",
      },
    ],
    journeys: [
      [
        flight("QV 1507", "PMI-FRA", { inHours: 11 }, 145, "321"),
        {
          ...flight("OS 126", "FRA-VIE", { afterMinutes: 130 }, 85, "320"),
          partnerRecordLocator: "7KQ2MD",
        },
      ],
    ],
  },
  {
    name: "all-refused",
    about: "Munich - Rhodes in 15 hours, two friends; check-in is open but refuses both",
    bookingCode: "71275529",
    recordLocator: "YLHCBW",
    passengers: [
      {
        ...passenger("MRS", "Amara", "Diallo"),
        travelData: contact("amara.diallo", 51),
        denialCause: "The ticket has to be issued anew.",
      },
      {
        ...passenger("MR", "Piet", "van Houten"),
        travelData: contact("piet.vanhouten", 52),
        denialCause: "The ticket has to be issued anew.",
      },
    ],
    journeys: [[flight("QV 1686", "MUC-RHO", { inHours: 15 }, 175, "320")]],
  },
  {
    name: "closed",
    about:
      "Düsseldorf - Heraklion in 3 hours; the booking still offers the check-in, which has closed",
    bookingCode: "71281673",
    recordLocator: "RMPZJQ",
    isCheckInClosed: true,
    passengers: [
      { ...passenger("MR", "Farid", "Haddad"), travelData: contact("farid.haddad", 61) },
    ],
    journeys: [[flight("QV 1668", "DUS-HER", { inHours: 3 }, 220, "321")]],
  },
  {
    name: "united-states",
    about:
      "Frankfurt - Miami and back, a couple with extras of every kind, an infant and two friends; check-in is open and still asks for much",
    bookingCode: "71237264",
    recordLocator: "XBFKVP",
    passengers: [
      {
        ...passenger("MR", "Lorenz", "Achterberg"),
        requirements: requirementsOfTheUsa,
        travelData: { ...german, ...contact("lorenz.achterberg", 21) },
      },
      {
        ...passenger("MRS", "Yuki", "Achterberg"),
        requirements: requirementsOfTheUsa,
        travelData: { ...german, ...contact("yuki.achterberg", 22) },
      },
      {
        ...passenger("INF", "Emi", "Achterberg", "FEMALE"),
        requirements: ["address", "emergencyContact", "passport"],
        travelData: german,
      },
      {
        ...passenger("MRS", "Grace", "Holloway"),
        travelData: {
          nationality: "USA",
          countryOfResidence: "USA",
          ...contact("grace.holloway", 23),
        },
      },
      {
        ...passenger("MR", "Idris", "Falana"),
        requirements: ["address", "emergencyContact", "passport"],
        travelData: contact("idris.falana", 24),
      },
    ],
    journeys: [
      [
        {
          ...flight("QV 2010", "FRA-MIA", { inHours: 21 }, 620, "339"),
          extras: [
            { place: 0, code: "VGML" },
            { place: 1, code: "VGML" },
            { place: 0, code: "SURF" },
            { place: 0, code: "OVHB" },
            { place: 0, code: "RAIL" },
            { place: 1, code: "IFEC" },
            { place: 1, code: "PETC" },
            { place: 1, code: "KRRF" },
          ],
        },
      ],
      [flight("QV 2011", "MIA-FRA", { inDays: 15, at: "17:40" }, 555, "339")],
    ],
  },
  {
    name: "documents-on-file",
    about:
      "Frankfurt - Las Vegas in 22 hours, a couple whose documents, addresses and contacts are all on file; check-in is open",
    bookingCode: "71296408",
    recordLocator: "KPLZTN",
    passengers: [
      {
        ...passenger("MRS", "Leonie", "Vermeulen"),
        requirements: requirementsOfTheUsa,
        travelData: {
          ...german,
          ...contact("leonie.vermeulen", 71),
          gender: "FEMALE",
          dateOfBirth: "1987-03-09",
          regulatoryAddress: {
            objectType: "RegulatoryAddressResidence",
            addressLine: "1200 Desert Willow Road",
            city: "Las Vegas",
            zipCode: "89109",
            stateCode: "NV",
            countryCode: "USA",
          },
          emergencyContact: {
            declined: false,
            firstName: "Marit",
            lastName: "Vermeulen",
            phoneNumber: "004930231279",
            countryCode: "USA",
          },
          regulatoryDocuments: [
            passport("C7K41PX92", "DEU", {
              firstName: "Leonie",
              middleName: "Marit",
              lastName: "Vermeulen",
            }),
            { documentType: "VISA", documentNumber: "V20417733" },
            passport("NW8R26L04", "NLD", { firstName: "Leonie", lastName: "Vermeulen" }),
            { documentType: "KNOWN_TRAVELLER", documentNumber: "310274659" },
          ],
        },
      },
      {
        ...passenger("MR", "Tarek", "Vermeulen"),
        requirements: requirementsOfTheUsa,
        travelData: {
          ...german,
          ...contact("tarek.vermeulen", 72),
          gender: "MALE",
          dateOfBirth: "1985-11-21",
          regulatoryAddress: { objectType: "RegulatoryAddressTransit" },
          emergencyContact: { declined: true },
          regulatoryDocuments: [
            {
              ...passport("C3T90HM58", "DEU", { firstName: "Tarek", lastName: "Vermeulen" }),
              scanned: true,
            },
            { documentType: "VISA", documentNumber: "V20417734" },
            { documentType: "REDRESS_NUMBER", documentNumber: "4182093" },
          ],
        },
      },
    ],
    journeys: [[flight("QV 2064", "FRA-LAS", { inHours: 22 }, 690, "339")]],
  },
  {
    name: "one-way",
    about: "Frankfurt - Las Vegas, one way in four days; passport data can be given",
    bookingCode: "71318820",
    recordLocator: "NRVHDM",
    passengers: [passenger("MRS", "Aoife", "O'Connell")],
    journeys: [[flight("QV 2064", "FRA-LAS", { inDays: 4, at: "13:20" }, 690, "339")]],
  },
  {
    name: "passport-data",
    about:
      "Frankfurt - Miami and back in ten days, a family; passport data, first addresses and contact details can be given",
    bookingCode: "71302658",
    recordLocator: "DQXNHL",
    passengers: [
      {
        ...passenger("MRS", "Jördis", "Krüger-Holm"),
        middleName: "Marie",
        ageInMonths: 452,
        travelData: contact("joerdis.krueger-holm", 71),
      },
      passenger("MR", "Karl-Heinz", "Krüger"),
      { ...passenger("CHD", "Fenja", "Krüger-Holm", "FEMALE"), ageInMonths: 91 },
      { ...passenger("INF", "Mats", "Krüger-Holm"), ageInMonths: 10 },
    ],
    journeys: [
      [flight("QV 2010", "FRA-MIA", { inDays: 10, at: "11:05" }, 620, "339")],
      [flight("QV 2011", "MIA-FRA", { inDays: 24, at: "17:40" }, 555, "339")],
    ],
  },
  {
    name: "just-back",
    about: "Gran Canaria, back for less than two days; still among the current trips",
    bookingCode: "70955137",
    recordLocator: "GZPLSC",
    passengers: [passenger("MR", "Emil", "Hartwig")],
    journeys: [
      [flight("QV 1416", "HAM-LPA", { inDays: -9, at: "06:10" }, 295, "321")],
      [flight("QV 1417", "LPA-HAM", { inHours: -52 }, 290, "321")],
    ],
  },
  {
    name: "flown",
    about: "Gran Canaria, back for more than three days; goes straight to the flight history",
    bookingCode: "70941952",
    recordLocator: "TJBYKF",
    passengers: [passenger("MRS", "Greta", "Hartwig")],
    journeys: [
      [flight("QV 1416", "HAM-LPA", { inDays: -11, at: "06:10" }, 295, "321")],
      [flight("QV 1417", "LPA-HAM", { inHours: -78 }, 290, "321")],
    ],
  },
  {
    name: "cancelled",
    about: "Munich - Heraklion in six days; the next refresh finds it cancelled",
    bookingCode: "71260078",
    recordLocator: "WDCRMA",
    peculiarity: "cancelledAfterFirstLoad",
    passengers: [passenger("MR", "Jean-Luc", "Da Costa"), passenger("MRS", "Inês", "Da Costa")],
    journeys: [[flight("QV 1642", "MUC-HER", { inDays: 6, at: "11:45" }, 170, "320")]],
  },
  {
    name: "partner",
    about:
      "Vienna - Frankfurt - Punta Cana and back, with a stop; a partner airline flies to and from Frankfurt",
    bookingCode: "71287716",
    recordLocator: "HQLSVE",
    passengers: [
      passenger("MRS", "Katharina", "Meyer-Lindt"),
      passenger("MR", "Paul", "Meyer-Lindt"),
    ],
    journeys: [
      [
        flight("OS 131", "VIE-FRA", { inDays: 12, at: "07:05" }, 90, "320"),
        flight("QV 2198", "FRA-PUJ", { afterMinutes: 125 }, 620, "339"),
      ],
      [
        {
          ...flight("QV 2199", "PUJ-FRA", { inDays: 26, at: "17:30" }, 655, "339"),
          stop: { airport: "POP", afterMinutes: 45, minutes: 65 },
        },
        flight("OS 126", "FRA-VIE", { afterMinutes: 140 }, 85, "320"),
      ],
    ],
  },
  {
    name: "stop",
    about:
      "Punta Cana - Frankfurt in 8 hours with a stop, father and son of one name checked in; the check-in tells the flight as one",
    bookingCode: "71309274",
    recordLocator: "JNVBSA",
    isCheckedIn: true,
    passengers: [passenger("MR", "Henning", "Albers"), passenger("MR", "Henning", "Albers")],
    journeys: [
      [
        {
          ...flight("QV 2199", "PUJ-FRA", { inHours: 8 }, 655, "339"),
          stop: { airport: "POP", afterMinutes: 45, minutes: 65 },
        },
      ],
    ],
  },
  {
    name: "stop-leg-by-leg",
    about:
      "Mombasa - Frankfurt in 10 hours with a stop, one person checked in; the check-in tells each leg of the flight",
    bookingCode: "71310593",
    recordLocator: "TWKGHE",
    isToldLegByLeg: true,
    isCheckedIn: true,
    passengers: [passenger("MRS", "Wanjiru", "Seidel")],
    journeys: [
      [
        {
          ...flight("QV 2287", "MBA-FRA", { inHours: 10 }, 700, "339"),
          stop: { airport: "ZNZ", afterMinutes: 50, minutes: 60 },
        },
      ],
    ],
  },
  {
    name: "sister-airline",
    about:
      "Düsseldorf - Antalya in 30 hours, flown by the sister airline, which has its own check-in",
    bookingCode: "71193305",
    recordLocator: "BMKXJU",
    passengers: [passenger("MRS", "Selin", "Özdemir")],
    journeys: [[flight("QV 6112", "DUS-AYT", { inHours: 30 }, 215, "320", "QP 9112")]],
  },
  {
    name: "tour-operator",
    about: "Frankfurt - Rhodes and back through a tour operator; found only as a service booking",
    bookingCode: "71330491",
    recordLocator: "PFZNWG",
    tourOperator: "SOL",
    peculiarity: "onlyAsServiceBooking",
    passengers: [passenger("MR", "Björn", "Falk")],
    journeys: [
      [flight("QV 1688", "FRA-RHO", { inDays: 10, at: "05:55" }, 200, "321")],
      [flight("QV 1689", "RHO-FRA", { inDays: 17, at: "11:10" }, 215, "321")],
    ],
  },
  {
    name: "far-away",
    about:
      "Anchorage - Frankfurt - Bangkok in a week: local dates differ from the phone's; still being processed",
    bookingCode: "71245589",
    recordLocator: "ZSHCDY",
    bookingState: "PENDING",
    passengers: [passenger("MR", "Noah", "Whitfield")],
    journeys: [
      [
        flight("QV 2031", "ANC-FRA", { inDays: 7, at: "19:50" }, 565, "339"),
        flight("QV 2364", "FRA-BKK", { afterMinutes: 150 }, 650, "339"),
      ],
    ],
  },
];
