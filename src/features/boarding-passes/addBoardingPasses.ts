import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { BoardingPassPassenger } from "./BoardingPassPassenger";
import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { mergeBoardingPasses } from "./mergeBoardingPasses";
import { parseBoardingPassPassenger } from "./parseBoardingPassPassenger";

interface Addition {
  received?: BoardingPassPassenger | readonly BoardingPassPassenger[];
  keepStored?: boolean;
}

export const storeBoardingPasses = createAppAsyncThunk<
  BoardingPassStorePassenger[],
  Addition,
  { fulfilledMeta: { passes: BoardingPassStorePassenger[] } }
>("boardingPass/addBoardingPasses", ({ received = [], keepStored }, thunk) => {
  const passes = parseBoardingPassPassenger(received);
  const { boardingPasses } = thunk.getState().boardingpasses;
  // The slice merges anew: other passes may arrive between this answer and its turn.
  return thunk.fulfillWithValue(mergeBoardingPasses(boardingPasses, passes, keepStored), {
    passes,
  });
});

/**
 * Stores received passes and gives the new list. A pass that is stored already is replaced, or kept
 * with `keepStored`, for passes that may be older than the stored ones.
 */
export const addBoardingPasses = (
  received?: Addition["received"],
  { keepStored }: Pick<Addition, "keepStored"> = {},
) => storeBoardingPasses({ received, keepStored });
