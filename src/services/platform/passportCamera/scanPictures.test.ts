/*
 * Checks when a scan reports, stops and gives up, with the reader replaced by a scripted one. play
 * sets what the successive pictures say, and fake timers run through the pauses between them. Each
 * test starts a scan, moves the time on and then looks at the callbacks.
 */
import type { GreyPicture } from "./reader/GreyPicture";
import { readPassport } from "./reader/readPassport";
import type { ScannedPassport } from "./ScannedPassport";
import { scanPictures } from "./scanPictures";

jest.mock("./reader/readPassport", () => ({ readPassport: jest.fn() }));

const picture: GreyPicture = { width: 0, height: 0, points: new Uint8Array() };
const passport = (lastName: string) => ({ lastName }) as ScannedPassport;

const play = (names: (string | undefined)[]) => {
  const results = names.map((name) => (name === undefined ? undefined : passport(name)));
  jest.mocked(readPassport).mockImplementation(function* () {
    yield;
    return results.shift();
  });
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a passport counts when two pictures in a row agree", async () => {
  const onRead = jest.fn();
  const takePicture = jest.fn(async () => picture);
  // An unreadable picture between two equal ones breaks the pair, as does a differing name. Only
  // the sixth and seventh agree, hence seven pictures, and the eighth is never asked for.
  play(["OKAFOR", "OKAF0R", undefined, "OKAFOR", undefined, "OKAFOR", "OKAFOR", "OKAFOR"]);
  scanPictures({ takePicture, onRead, onFailure: jest.fn() });
  await jest.advanceTimersByTimeAsync(5_000);
  expect(onRead.mock.calls).toEqual([[passport("OKAFOR")]]);
  expect(takePicture).toHaveBeenCalledTimes(7);
});

test("nothing is told after the scan has been left, also from a picture on its way", async () => {
  const onRead = jest.fn();
  play(["OKAFOR", "OKAFOR"]);
  const takePicture = () =>
    new Promise<GreyPicture>((resolve) => setTimeout(() => resolve(picture), 1_000));
  const stop = scanPictures({ takePicture, onRead, onFailure: onRead });
  // The first picture arrives after 1,000 ms, and the second is requested after the pause of 100
  // ms, so it is due at about 2,100 ms. Stopping at 2,000 ms catches it on its way, though it
  // would have agreed with the first.
  await jest.advanceTimersByTimeAsync(2_000);
  stop();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(onRead).not.toHaveBeenCalled();
});

test("a picture that is being read when the scan is left is put aside", async () => {
  let now = 0;
  // Fake time stands still while code runs, so work without an end would never leave its first
  // piece of 30 ms. A clock that moves 20 ms with each look ends a piece after two steps.
  const clock = jest.spyOn(performance, "now").mockImplementation(() => (now += 20));
  jest.mocked(readPassport).mockImplementation(function* () {
    for (;;) yield;
  });
  const takePicture = async () => picture;
  const stop = scanPictures({ takePicture, onRead: jest.fn(), onFailure: jest.fn() });
  await jest.advanceTimersByTimeAsync(100);
  stop();
  await jest.advanceTimersByTimeAsync(1_000);
  clock.mockRestore();
  expect(jest.getTimerCount()).toBe(0);
});

test("a camera may need a while, but not for ever", async () => {
  const onRead = jest.fn();
  const onFailure = jest.fn();
  const takePicture = jest.fn(async () => picture);
  for (let count = 0; count < 5; count++)
    takePicture.mockRejectedValueOnce(new Error("no picture"));
  play(["OKAFOR", "OKAFOR"]);
  scanPictures({ takePicture, onRead, onFailure });
  await jest.advanceTimersByTimeAsync(5_000);
  expect(onRead).toHaveBeenCalledTimes(1);

  // From here each picture fails. The tenth failure in a row ends the scan after about a second;
  // the five before the first success didn't reach that limit.
  takePicture.mockRejectedValue(new Error("no picture"));
  scanPictures({ takePicture, onRead, onFailure });
  await jest.advanceTimersByTimeAsync(5_000);
  expect(onFailure).toHaveBeenCalledTimes(1);
});
