/*
 * Checks that a slow first fetch still settles servicesAddressed, although a second one has been
 * sent meanwhile and never answers.
 */
import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { ensureAddresses, servicesAddressed } from "./configuration";

test("a first start has its addresses as soon as any fetch brings them", async () => {
  jest.useFakeTimers();
  let answerFirst = (_answer: Response) => {};
  jest
    .spyOn(globalThis, "fetch")
    .mockReturnValue(new Promise(() => {}))
    .mockReturnValueOnce(
      new Promise((resolve) => {
        answerFirst = resolve;
      }),
    );
  void fetchRemoteConfigValues();
  void ensureAddresses();
  // The first pause of 500 ms ends within this second, so fetchUntilAddressed sends the second
  // fetch and hangs on it. Only the subscription in addressesArrived can still notice the first
  // answer.
  await jest.advanceTimersByTimeAsync(1000);
  expect(fetch).toHaveBeenCalledTimes(2);

  const onAddressed = jest.fn();
  void servicesAddressed.promise.then(onAddressed);
  answerFirst(new Response('{"api_url": "https://api.skarvo.example"}'));
  await jest.advanceTimersByTimeAsync(0);
  expect(onAddressed).toHaveBeenCalled();
});
