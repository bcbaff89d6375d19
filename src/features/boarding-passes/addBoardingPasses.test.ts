/*
 * Pins down how received boarding passes are merged with the stored ones: which take the place of
 * a stored pass, which are added and which are dropped. The tests send one or more answers through
 * `addBoardingPasses` to a store that holds only this slice, then read the stored list back as
 * short texts. Name, ticket, flight, day and airport tell passes apart, and the bar code helps
 * where one of these is missing. What is stored already shapes the outcome, so the order of the
 * answers is part of each case.
 */
import { configureStore } from "@reduxjs/toolkit";
import { changeField } from "@/common/testing/changeField";
import type { AppDispatch } from "@/state/RootState";
import { addBoardingPasses } from "./addBoardingPasses";
import type { BoardingPassPassenger } from "./BoardingPassPassenger";
import type { PassData } from "./BoardingPassStorePassenger";
import { boardingPassActions, boardingPassSlice } from "./boardingPassSlice";

/**
 * Each call makes a store of its own, so nothing carries over between tests. The three readers
 * show the same list in stored order but with different fields, depending on what a test is about.
 */
const createStore = () => {
  const store = configureStore({ reducer: { boardingpasses: boardingPassSlice.reducer } });
  return {
    dispatch: store.dispatch as AppDispatch,
    // `join` turns a missing gate into nothing but keeps the blank before it, hence expectations
    // such as "AAAAAA QV1 ".
    getPasses: () =>
      store
        .getState()
        .boardingpasses.boardingPasses.map(({ bookingReference, pass }) =>
          [bookingReference, pass.flight, pass.gate].join(" "),
        ),
    getCards: () =>
      store
        .getState()
        .boardingpasses.boardingPasses.map(
          ({ firstName, pass }) => `${firstName} ${pass.barCodeStream}`,
        ),
    // Returns the codes as they are, so that a missing one shows as undefined.
    getCodes: () =>
      store.getState().boardingpasses.boardingPasses.map(({ pass }) => pass.barCodeStream),
  };
};

/**
 * Makes one pass for each flight, all with the same gate; without flights the list of passes is
 * empty. The cast allows for the many fields that are left out.
 */
const passenger = (bookingReference: string, gate: string, ...flights: string[]) =>
  ({
    firstName: "Ann",
    lastName: "Sample",
    bookingReference,
    passes: flights.map((flight) => ({ flight, gate })),
  }) as BoardingPassPassenger;

test("fresh passes take the place of the stored ones, new ones follow", async () => {
  const { dispatch, getPasses } = createStore();
  await dispatch(
    addBoardingPasses([passenger("AAAAAA", "A1", "QV1"), passenger("BBBBBB", "B1", "QV2")]),
  );
  // QV1 comes twice but is stored once. It keeps its first place and gets gate A9, while the
  // unknown QV3 goes to the end although it was received first.
  const stored = await dispatch(addBoardingPasses(passenger("AAAAAA", "A9", "QV3", "QV1", "QV1")));

  expect(getPasses()).toEqual(["AAAAAA QV1 A9", "BBBBBB QV2 B1", "AAAAAA QV3 A9"]);
  expect(stored.payload).toHaveLength(3);
});

test("passes from older data leave the stored ones alone", async () => {
  const { dispatch, getPasses } = createStore();
  await dispatch(addBoardingPasses(passenger("AAAAAA", "A1", "QV1")));
  // With `keepStored` the stored QV1 keeps gate A1, but QV0 isn't stored yet and is added even
  // from older data.
  await dispatch(addBoardingPasses(passenger("AAAAAA", "old", "QV0", "QV1"), { keepStored: true }));
  expect(getPasses()).toEqual(["AAAAAA QV1 A1", "AAAAAA QV0 old"]);
});

test("a code gives way only to another code of that day, whichever came first", async () => {
  // Same person, reference and flight each time, so only the day and the code can make a
  // difference.
  const withCode = (departureDate: string, barCodeStream?: string) => {
    const [pass] = passenger("AAAAAA", "", "QV1").passes ?? [];
    return {
      ...passenger("AAAAAA", ""),
      passes: [{ ...pass, departureDate, barCodeStream } as PassData],
    };
  };
  const { dispatch, getCodes } = createStore();
  const receive = async (received: BoardingPassPassenger, keepStored = false) => {
    await dispatch(addBoardingPasses(received, { keepStored }));
    return getCodes();
  };
  expect(await receive(withCode("05MAR 2045"))).toEqual([undefined]);
  // Even older data may fill in a code that the stored pass lacks; `keepStored` only protects what
  // is there.
  expect(await receive(withCode("05MAR 2045", "old"), true)).toEqual(["old"]);
  // Without `keepStored`, a different code for the same day replaces the stored one.
  expect(await receive(withCode("05MAR 2045", "new"))).toEqual(["new"]);
  expect(await receive(withCode("05MAR 2045", ""))).toEqual(["new"]);
  // One ticket, the same flight a day later.
  expect(await receive(withCode("06MAR 2045", "next"))).toEqual(["new", "next"]);
  // Nothing tells which of the two days this code is for, so it replaces neither and is kept as a
  // third pass.
  expect(await receive(withCode("", "undated"))).toEqual(["new", "next", "undated"]);
});

/**
 * Paths for `changeField`; "passes.0" is the first pass of the passenger. Two tests below take one
 * of these fields away at a time.
 */
const fieldsThatTellPassesApart = [
  "firstName",
  "lastName",
  "passes.0.eTicket",
  "passes.0.flight",
  "passes.0.departureDate",
];

// The airport is added for this test only: `describePass`, which the other test with this list
// uses, sets none by default.
test.each([...fieldsThatTellPassesApart, "passes.0.originAirportCode"])(
  "a pass without %s is the one with the same code, whichever came first",
  async (field) => {
    const pass = {
      eTicket: "7",
      flight: "QV1",
      departureDate: "05MAR 2045",
      originAirportCode: "FRA",
      barCodeStream: "M1",
    };
    const complete = { ...passenger("AAAAAA", ""), passes: [pass] };
    const incomplete = changeField(complete, field);
    // Both orders have to end in the same pass: an incomplete one that comes second mustn't wipe
    // out a field, and one that came first must be completed by the second.
    for (const received of [
      [complete, incomplete],
      [incomplete, complete],
    ]) {
      const { dispatch } = createStore();
      await dispatch(addBoardingPasses(received[0])).unwrap();
      const stored = await dispatch(addBoardingPasses(received[1])).unwrap();
      // One element in the list means that the two were merged. The id consists of ticket, flight,
      // reference and the names in small letters, and must be the full one even if the field was
      // missing when the pass was first stored.
      expect(stored).toMatchObject([
        { id: "7_QV1_AAAAAA_ann_sample", firstName: "Ann", lastName: "Sample", pass },
      ]);
    }
  },
);

/**
 * All these passes share reference, last name, flight and day, and are on ticket 1 unless `change`
 * says otherwise. So a case turns only on the first name, the code and whatever is changed.
 */
const describePass = (name: string, code: string, change: Partial<PassData> = {}) => ({
  ...passenger("AAAAAA", ""),
  firstName: name,
  passes: [
    { eTicket: "1", flight: "QV1", departureDate: "05MAR 2045", barCodeStream: code, ...change },
  ],
});
const ann = describePass("Ann", "A1");
const ben = describePass("Ben", "B1", { eTicket: "2" });
/**
 * The same traveller and flight as `ann`, but on ticket 3 and with another code, as after a
 * reissue.
 */
const newAnn = describePass("Ann", "A3", { eTicket: "3" });
const newBen = describePass("Ben", "B4", { eTicket: "4" });
/**
 * A second traveller with the same name. Next to `ann` only ticket and code tell the two apart, so
 * a later `newAnn` could belong to either.
 */
const otherAnn = describePass("Ann", "A2", { eTicket: "2" });
/** On Ann's ticket. */
const infant = describePass("Ida", "I1");
/** On Ann's ticket, and with her code. */
const ida = describePass("Ida", "A1");
/**
 * This pass and the next agree in name, ticket, flight number and day; the airport alone shows
 * that they are two legs.
 */
const fromFrankfurt = describePass("Ann", "FRA", { originAirportCode: "FRA" });
const fromSal = describePass("Ann", "SID", { originAirportCode: "SID" });
/**
 * Still has the last name and ticket 1, so it might be for Ann or for an infant on her ticket.
 */
const nameless = describePass("", "N1");
const otherNameless = describePass("", "N2");

// Each row holds the answers in order of arrival and the cards left at the end. A new ticket
// replaces a card only when its owner is clear. After `[ann, ben]`, `newAnn` turns A1 into A3.
// After `[ann, otherAnn]` it may be for either, so A1 and A2 stay and A3 is added. If `otherAnn`
// comes along with it, she keeps A2 and the new ticket must be the other's, which leaves A2 and
// A3. A new ticket that has no code yet doesn't displace a card that has one.
test.each<[string, BoardingPassPassenger[][], string[]]>([
  [
    "new tickets of a couple",
    [
      [ann, ben],
      [newAnn, newBen],
    ],
    ["Ann A3", "Ben B4"],
  ],
  ["one new ticket", [[ann, ben], [newAnn]], ["Ann A3", "Ben B1"]],
  ["old and new tickets stored earlier", [[ann, newAnn], [newAnn]], ["Ann A1", "Ann A3"]],
  [
    "a new ticket without a code yet",
    [[ann], [describePass("Ann", "", { eTicket: "3" })]],
    ["Ann A1"],
  ],
  [
    "two people of one name",
    [
      [ann, otherAnn],
      [ann, otherAnn],
    ],
    ["Ann A1", "Ann A2"],
  ],
  [
    "new tickets of two people of one name",
    [
      [ann, otherAnn],
      [newAnn, describePass("Ann", "A4", { eTicket: "4" })],
    ],
    ["Ann A3", "Ann A4"],
  ],
  ["an answer with one of two of one name", [[ann, otherAnn], [otherAnn]], ["Ann A1", "Ann A2"]],
  [
    "an answer with a new ticket of either of one name",
    [[ann, otherAnn], [newAnn]],
    ["Ann A1", "Ann A2", "Ann A3"],
  ],
  [
    "an answer with a new code of either of one name, without its ticket",
    [[ann, otherAnn], [describePass("Ann", "A3", { eTicket: "" })]],
    ["Ann A1", "Ann A2", "Ann A3"],
  ],
  [
    "an answer with both of one name, one on a new ticket",
    [
      [ann, otherAnn],
      [otherAnn, newAnn],
    ],
    ["Ann A2", "Ann A3"],
  ],
  [
    "new tickets of two of one name without codes yet",
    [[ann, otherAnn], ["3", "4"].map((eTicket) => describePass("Ann", "", { eTicket }))],
    ["Ann A1", "Ann A2"],
  ],
  [
    "an answer with a new code for one of two of one name",
    [[ann, otherAnn], [describePass("Ann", "A3", { eTicket: "2" })]],
    ["Ann A1", "Ann A3"],
  ],
  [
    "an answer that leaves out the code of one of two of one name",
    [
      [ann, otherAnn],
      [newAnn, describePass("Ann", "")],
    ],
    ["Ann A3", "Ann A1"],
  ],
  ["a new code without a first name", [[ann, ben], [nameless]], ["Ann A1", "Ben B1", " N1"]],
  [
    "a new code without a last name",
    [[ann, infant], [{ ...describePass("Ida", "I2"), lastName: null }]],
    ["Ann A1", "Ida I1", "Ida I2"],
  ],
  ["two codes in turn without a first name", [[nameless], [otherNameless]], [" N2"]],
  ["a whole pass for one without a first name", [[nameless], [ann]], [" N1", "Ann A1"]],
  [
    "a new code without a first name on a shared ticket, and the parent's pass again",
    [[ann, infant], [nameless], [ann]],
    ["Ann A1", "Ida I1", " N1"],
  ],
  [
    "new codes without first names on a shared ticket",
    [[ann, infant], [nameless, otherNameless], [ben]],
    ["Ann A1", "Ida I1", " N1", " N2", "Ben B1"],
  ],
  [
    "whole passes of a shared ticket for one without a first name",
    [[ann, infant], [nameless], [ann, describePass("Ida", "I2")]],
    ["Ann A1", "Ida I2", " N1"],
  ],
  ["an infant who joins without a first name", [[ann], [ann, nameless]], ["Ann A1", " N1"]],
  ["an infant's code that came alone", [[ann], [nameless], [nameless, ann]], ["Ann A1", " N1"]],
  [
    "an answer with a new ticket of either of one name, twice",
    [
      [ann, otherAnn],
      [newAnn, newAnn],
    ],
    ["Ann A1", "Ann A2", "Ann A3"],
  ],
  [
    "new codes of two of one name without tickets",
    [[ann, otherAnn], ["A3", "A4"].map((code) => describePass("Ann", code, { eTicket: "" }))],
    ["Ann A3", "Ann A4"],
  ],
  [
    "the same flight on another day",
    [[ann], [describePass("Ann", "A3", { eTicket: "3", departureDate: "06MAR 2045" })]],
    ["Ann A1", "Ann A3"],
  ],
  ["an infant's pass with the parent's code", [[ann, ida], [ann], [ida]], ["Ann A1", "Ida A1"]],
  [
    "a new code for an infant and the parent",
    [
      [ida, ann],
      [describePass("Ann", "A2"), describePass("Ida", "A2")],
    ],
    ["Ida A2", "Ann A2"],
  ],
  [
    "a nameless infant's pass with the parent's code, twice",
    [
      [ann, describePass("", "A1")],
      [ann, describePass("", "A1")],
    ],
    ["Ann A1", " A1"],
  ],
  [
    "an answer with an old and a new code",
    [[ann], [ann, describePass("Ann", "A2")], [describePass("Ann", "A4")]],
    ["Ann A4"],
  ],
  [
    "a new code that came without its flight at first",
    [[ann], [describePass("Ann", "A2", { flight: null })], [describePass("Ann", "A4")], [newAnn]],
    ["Ann A3"],
  ],
  [
    "a flight that goes on from another airport under its number",
    [[fromFrankfurt, fromSal], [fromSal]],
    ["Ann FRA", "Ann SID"],
  ],
  [
    "a code without its flight, and then the flight without its code",
    [[describePass("Ann", "A1", { flight: null })], [describePass("Ann", "")]],
    ["Ann A1", "Ann "],
  ],
  [
    "an old and a new code, and then another one without its flight",
    [[ann, describePass("Ann", "A2")], [describePass("Ann", "A4", { flight: null })]],
    ["Ann A4"],
  ],
  [
    "the parent, and then also an infant without a name but with the parent's code",
    [[ann], [ann, { ...describePass("", "A1"), firstName: null }]],
    ["Ann A1", " A1"],
  ],
  ["neither name nor code", [[ben, { ...describePass("", ""), lastName: null }]], ["Ben B1"]],
])("cards after %s", async (_case, answers, expected) => {
  const { dispatch, getCards } = createStore();
  // Waits for each answer before sending the next, since a row describes a sequence. `unwrap`
  // makes a failed add fail the test at once instead of leaving a puzzling list.
  for (const answer of answers) await dispatch(addBoardingPasses(answer)).unwrap();
  // Compares the order too, so a replaced card has to appear in the expected place.
  expect(getCards()).toEqual(expected);
});

test.each([
  ["earlier tickets", [ann, otherAnn]],
  ["codes without a first name", [nameless, otherNameless]],
])("%s from older data bring no cards beside the stored one", async (_what, older) => {
  const { dispatch, getCards } = createStore();
  await dispatch(addBoardingPasses(newAnn));
  // The older passes are for the flight and day of the stored A3, so none of their codes is added,
  // not even the two that have no first name. An older pass for a flight that isn't stored yet
  // would be added, as with QV0 above.
  await dispatch(addBoardingPasses(older, { keepStored: true })).unwrap();
  expect(getCards()).toEqual(["Ann A3"]);
});

test.each(fieldsThatTellPassesApart)(
  "half a pass, without code and %s, leaves no card beside the whole one",
  async (field) => {
    // Lacks both the code and one of the telling fields, so neither can identify it fully.
    const half = changeField(describePass("Ann", ""), field);
    // Ben is there as well, so a half pass without a first name or ticket has more than one card
    // it could belong to.
    const whole = [ben, ann];
    // The half pass comes before the whole ones, after them, and repeatedly in between; the result
    // must not depend on it.
    for (const answers of [
      [[half], whole],
      [whole, [half]],
      [[half], [half], whole, [half], whole],
    ]) {
      const { dispatch, getCards } = createStore();
      for (const answer of answers) {
        await dispatch(addBoardingPasses(answer)).unwrap();
        // Checked after every answer: while nothing better is stored, the half pass must still
        // give a card and may not simply be thrown away.
        expect(getCards().length).toBeGreaterThan(0);
      }
      // Sorted because the order of the cards differs with the order of arrival and isn't the
      // point here.
      expect(getCards().sort()).toEqual(["Ann A1", "Ben B1"]);
    }
  },
);

test("a code that holds for two flights leaves both their passes", async () => {
  const { dispatch, getPasses } = createStore();
  // Both flights carry the code M2. An equal code joins passes only when a field is missing, and
  // here the flights are known and differ.
  const passes = ["QV1", "QV2"].map((flight) => ({ flight, barCodeStream: "M2" }));
  // The second answer brings QV2 alone, which must neither absorb QV1 nor remove it.
  for (const received of [passes, passes.slice(1)]) {
    await dispatch(addBoardingPasses({ ...passenger("AAAAAA", ""), passes: received })).unwrap();
  }
  expect(getPasses()).toEqual(["AAAAAA QV1 ", "AAAAAA QV2 "]);
});

test("adds started together all take effect, in their order", async () => {
  const { dispatch, getPasses } = createStore();
  const references = ["A", "B", "C", "D", "E"];
  // All five start before the first has finished. If each wrote back a list it had read at its
  // start, the later ones would overwrite the earlier and passes would be lost.
  await Promise.all(
    references.map((one) => dispatch(addBoardingPasses(passenger(one, "", "QV1")))),
  );
  expect(getPasses()).toEqual(references.map((one) => `${one} QV1 `));
});

test("nothing to add changes nothing, and a nameless passenger has a pass, too", async () => {
  const { dispatch, getPasses } = createStore();
  // Takes the `passes` property away altogether, which is a different case from an empty list.
  const { passes, ...withoutPasses } = passenger("AAAAAA", "");
  // Four forms of nothing: no argument, no passengers, a passenger without the property and one
  // with an empty list. None may fail or store anything.
  for (const nothing of [undefined, [], withoutPasses, passenger("AAAAAA", "")]) {
    await dispatch(addBoardingPasses(nothing)).unwrap();
  }
  expect(getPasses()).toEqual([]);
  const nameless = { ...passenger("BBBBBB", "", "QV1"), firstName: null };
  // The passenger whose first name is null is stored behind the named one, and doesn't keep that
  // one from being stored.
  await dispatch(addBoardingPasses([passenger("AAAAAA", "", "QV1"), nameless])).unwrap();
  expect(getPasses()).toEqual(["AAAAAA QV1 ", "BBBBBB QV1 "]);
});

test("a booking's passes are deleted by either reference in any letter case", async () => {
  const { dispatch, getPasses } = createStore();
  const { deleteBoardingPassesByBookingReference } = boardingPassActions;
  // The first two differ only in letter case and are still stored as separate passes, so the
  // deletion has to find both.
  const references = ["ABC123", "abc123", "71000001", "OTHERS", ""];
  await dispatch(addBoardingPasses(references.map((one) => passenger(one, "", "QV1"))));

  // Without either reference nothing matches, and all five passes stay.
  dispatch(deleteBoardingPassesByBookingReference({}));
  expect(getPasses()).toHaveLength(5);
  // One call covers both kinds of reference: "71000001" removes one pass, and "Abc123" removes
  // "ABC123" and "abc123", though it is spelled like neither.
  dispatch(
    deleteBoardingPassesByBookingReference({ bookingRef: "71000001", alphaNumericRef: "Abc123" }),
  );
  expect(getPasses()).toEqual(["OTHERS QV1 ", " QV1 "]);
});
