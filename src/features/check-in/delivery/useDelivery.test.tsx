/*
 * Runs the hook against a sandbox backend and the app's shared query client, to check how writes
 * and loads meet in the cache. A test scripts the answers it needs, opens one or two hooks on the
 * same delivery, writes inside `act` and waits for the cache to settle. Store, client and sandbox
 * live through all tests, so the cache and the recorded requests are emptied after each one.
 * Answers have to be scripted before the call that uses them.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, cleanup, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { wait } from "@/common/wait";
import { i18n, languageReady } from "@/i18n/i18n";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { createCheckInStore } from "../testing/createCheckInStore";
import { useDelivery } from "./useDelivery";

// A fixed token lets requests go out without a guest login.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

const store = createCheckInStore();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

const ann = createDeliveryPax(1);
/**
 * Ben isn't selected, so `selectedPax` starts as Ann alone and differs from the full list.
 */
const ben = createDeliveryPax(2, { firstName: "Ben", selected: false });
/**
 * A write replaces passengers only, so a change in the message codes proves that a load has
 * brought it.
 */
const stored = createDelivery({ pax: [ann, ben], messageCodes: ["ACCEPTANCE_SUSPENDED"] });
const annWithPhone = { ...ann, contactPhoneNumber: "+49 30123456" };

const loading = { method: "GET", path: "/services/deliveries" };
const writing = { method: "PATCH", path: "/services/deliveries" };

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  await languageReady;
  // Writes send the locale and market of the current language; the first test expects "de-CH" and
  // "de".
  await i18n.changeLanguage("de-CH");
  sandbox = await connectSandbox();
});
beforeEach(() => sandbox.scriptAnswers({ ...loading, body: stored }));
// The hooks go first, so that none is still watching the cache when it is cleared; the requests
// are taken last to leave the next test an empty record.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.takeRequests();
});

const open = (props: Partial<Parameters<typeof useDelivery>[0]> = {}) =>
  renderHook(() => useDelivery({ deliveryId: stored.id, paxId: ann.id, ...props }), { wrapper });

const openLoaded = async () => {
  const screen = await open();
  await waitFor(() => expect(screen.result.current.deliveryQuery.data).toEqual(stored));
  return screen;
};

type Screen = Awaited<ReturnType<typeof open>>;
const getPax = ({ result }: Screen): DeliveryPax[] | undefined =>
  result.current.deliveryQuery.data?.pax;

test("every step sees a write at once, and the caller hears of it afterwards", async () => {
  const step = await openLoaded();
  // This one loads nothing itself and sees the delivery only through the shared cache key.
  const reader = await open({ shouldFetchData: false });
  expect(reader.result.current.selectedPax).toEqual([ann]);
  await sandbox.scriptAnswers({ ...writing, body: annWithPhone });
  // Takes the first load out of the record, so that the last check finds the write alone.
  await sandbox.takeRequests();

  let seenByCaller: unknown;
  const onSuccess = () => {
    // Reading the cache inside the caller's handler shows the order: the hook's own `onSuccess`
    // has already put the passenger in.
    seenByCaller = queryClient.getQueryData(step.result.current.deliveryQuery.key);
  };
  await act(async () => step.result.current.mutatePax(annWithPhone, { onSuccess }));

  const expected = { ...stored, pax: [annWithPhone, ben] };
  await waitFor(() => expect(seenByCaller).toEqual(expected));
  expect(reader.result.current.deliveryQuery.data).toEqual(expected);
  expect(await sandbox.takeRequests()).toMatchObject([
    { method: "PATCH", query: { localeId: "de-CH", market: "de" }, body: annWithPhone },
  ]);
});

test("several passengers are written at once; whoever the answer leaves out stays", async () => {
  const screen = await openLoaded();
  const benSelected = { ...ben, selected: true };
  // Ann was sent but isn't in the answer, so her cached record has to stay, in its old place.
  await sandbox.scriptAnswers({ ...writing, body: [benSelected] });

  await act(async () => screen.result.current.mutateMultiplePax([ann, benSelected]));

  await waitFor(() => expect(screen.result.current.selectedPax).toEqual([ann, benSelected]));
});

test("an answer that can't be read as passengers has the delivery loaded again", async () => {
  const screen = await openLoaded();
  // An object is no list of passengers, so the cached delivery is invalidated. The second load
  // leaves Ben out: a list without him can only come from that load, not from merging the write.
  await sandbox.scriptAnswers(
    { ...writing, body: { done: true } },
    { ...loading, body: { ...stored, pax: [annWithPhone] } },
  );

  await act(async () => screen.result.current.mutateMultiplePax([annWithPhone]));

  await waitFor(() => expect(getPax(screen)).toEqual([annWithPhone]));
  expect(screen.result.current.paxMutationErrorCode).toBeUndefined();
});

test("a failed write changes nothing, can be tried again and has its class", async () => {
  const screen = await openLoaded();
  await sandbox.scriptAnswers({ ...writing, status: 500 });
  const onError = jest.fn();
  await act(async () => screen.result.current.mutatePax(annWithPhone, { onError }));
  await waitFor(() => expect(onError).toHaveBeenCalled());
  expect(screen.result.current.paxMutationErrorCode).toBe("other");
  expect(getPax(screen)).toEqual([ann, ben]);

  await sandbox.scriptAnswers({ ...writing, body: annWithPhone });
  // Takes no passenger: it repeats the failed write with what was sent before.
  await act(async () => screen.result.current.modifyPaxMutation.manuallyRefetch());

  await waitFor(() => expect(getPax(screen)).toEqual([annWithPhone, ben]));
  expect(screen.result.current.paxMutationErrorCode).toBeUndefined();
});

test("a write for all says nothing of a failure before it", async () => {
  const screen = await openLoaded();
  // The first write fails and the next succeeds. Its empty list is still readable as passengers,
  // so it replaces nobody and starts no load.
  await sandbox.scriptAnswers({ ...writing, status: 500, times: 1 }, { ...writing, body: [] });
  await act(async () => screen.result.current.mutatePax(annWithPhone));
  await waitFor(() => expect(screen.result.current.paxMutationErrorCode).toBe("other"));

  // The hook shows the error of the write with the later `submittedAt`, and on a tie that of the
  // single write. Waiting a few milliseconds keeps the two times apart.
  await act(() => wait(5));
  await act(async () => screen.result.current.mutateMultiplePax([annWithPhone]));
  // Checked twice: while the second write may still be under way, and once it has ended.
  expect(screen.result.current.paxMutationErrorCode).toBeUndefined();
  await waitFor(() => expect(screen.result.current.isMutationPending).toBe(false));
  expect(screen.result.current.paxMutationErrorCode).toBeUndefined();
});

test("a write counts though its screen has been left, and others wait for it", async () => {
  const step = await openLoaded();
  const reader = await open({ shouldFetchData: false });
  // The delay keeps the write under way while its screen goes away.
  await sandbox.scriptAnswers({ ...writing, body: annWithPhone, delayMs: 50 });

  await act(async () => step.result.current.mutatePax(annWithPhone));
  // Handlers passed to `mutatePax` end here, but the hook's own `onSuccess` still runs and updates
  // the cache for the reader.
  await step.unmount();

  expect(reader.result.current.isMutationPending).toBe(true);
  await waitFor(() => expect(getPax(reader)).toEqual([annWithPhone, ben]));
  await waitFor(() => expect(reader.result.current.isMutationPending).toBe(false));
});

test.each([
  ["a reload", true],
  ["the first load", false],
])(
  "%s that began before a write was answered never brings the old data back",
  async (_, isLoaded) => {
    // For the first load the hook must not fetch by itself, so that the `refetch` below is the
    // first load and the cache is still empty when the write is answered.
    const screen = isLoaded ? await openLoaded() : await open({ shouldFetchData: false });
    const { refetch } = screen.result.current.deliveryQuery;
    const newest = { ...stored, pax: [annWithPhone, ben], messageCodes: [] };
    await sandbox.takeRequests();
    // The slow first answer holds the old passengers; the load that is started again gets the
    // newest ones.
    await sandbox.scriptAnswers(
      { ...loading, body: stored, delayMs: 300, times: 1 },
      { ...loading, body: newest },
      { ...writing, body: annWithPhone },
    );

    let reload: ReturnType<typeof refetch> | undefined;
    await act(async () => {
      reload = refetch();
      // Gives the load time to go out before the write, whose answer then comes well within the
      // load's 300 ms.
      await wait(20);
      screen.result.current.mutatePax(annWithPhone);
    });
    // Longer than the slow load takes, so its old answer would have shown up by now if it still
    // counted.
    await act(() => wait(500));

    // The promise of the first call has to give the repeated load's answer too, not a
    // cancellation.
    expect((await reload)?.data).toEqual(newest);
    expect(screen.result.current.deliveryQuery.data).toEqual(newest);
    const methods = (await sandbox.takeRequests()).map(({ method }) => method);
    // Two loads, the stopped one and its repeat, and one write; sorted, since their order isn't
    // the point here.
    expect(methods.sort()).toEqual(["GET", "GET", "PATCH"]);
  },
);

test("nothing is loaded without an id, nor written without a passenger", async () => {
  // The empty id switches the query off, and the missing passenger becomes an empty `paxId`, with
  // which the write fails before a request goes out.
  const screen = await open({ deliveryId: "", paxId: undefined });
  await act(async () => screen.result.current.mutatePax(ann));
  await waitFor(() => expect(screen.result.current.paxMutationErrorCode).toBe("other"));
  expect(await sandbox.takeRequests()).toEqual([]);
});
