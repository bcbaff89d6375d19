/*
 * Plays a flag that changes at given times into `useLazyFlag` and records when the shown flag
 * changes. `follow` moves a fake clock in ticks of 50 ms up to 3000 ms; each case in the table
 * gives the options, the input steps and the changes expected.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useLazyFlag } from "./useLazyFlag";

beforeEach(() => jest.useFakeTimers());

type Step = [at: number, flag: boolean];

const TICK = 50;
const END = 3000;

/** Lists when the shown flag changes, in milliseconds since the first render. */
const follow = async (steps: Step[], options: Parameters<typeof useLazyFlag>[1]) => {
  // A step is found by its exact time, so it has to be a multiple of `TICK` and no later than
  // `END`; one at 120 would be skipped.
  const flags = new Map(steps);
  const changes: Step[] = [];
  let now = 0;
  const { rerender } = await renderHook(
    ({ flag }: { flag: boolean }) => {
      // The copy gives the hook a new options object in every render. Its timer has to survive
      // that, so it may depend on the single values but not on the object.
      const shown = useLazyFlag(flag, { ...options });
      if (changes.at(-1)?.[1] !== shown) changes.push([now, shown]);
    },
    { initialProps: { flag: false } },
  );
  while (now < END) {
    now += TICK;
    // Timers run before the step of the same tick: a change that falls due at 600 is shown before
    // a new flag at 600 could cancel it.
    await act(() => jest.advanceTimersByTime(TICK));
    const flag = flags.get(now);
    if (flag !== undefined) await rerender({ flag });
  }
  // The first entry is the value of the first render, `[0, false]`, and not a change.
  return changes.slice(1);
};

test.each<[string, Parameters<typeof useLazyFlag>[1], Step[], Step[]]>([
  [
    "without options in the same render",
    {},
    [
      [100, true],
      [150, false],
    ],
    [
      [100, true],
      [150, false],
    ],
  ],
  [
    "keeps a short load for its minimum time",
    { minimumOnTime: 500 },
    [
      [100, true],
      [200, false],
    ],
    [
      [100, true],
      [600, false],
    ],
  ],
  [
    "ends a long load at once",
    { minimumOnTime: 500 },
    [
      [100, true],
      [900, false],
    ],
    [
      [100, true],
      [900, false],
    ],
  ],
  [
    "bridges a short gap",
    { minimumOnTime: 500 },
    [
      [100, true],
      [200, false],
      [400, true],
    ],
    [[100, true]],
  ],
  [
    "leaves out what is shorter than the delay",
    { activationDelay: 200 },
    [
      [100, true],
      [250, false],
      [1000, true],
    ],
    [[1200, true]],
  ],
  [
    "waits for the longer of minimum time and delay",
    { minimumOffTime: 1000, activationDelay: 50, deactivationDelay: 300 },
    [
      [100, true],
      [1500, false],
    ],
    [
      [1000, true],
      [1800, false],
    ],
  ],
])("%s", async (_name, options, steps, changes) => {
  expect(await follow(steps, options)).toEqual(changes);
});
