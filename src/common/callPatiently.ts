import { createSignal } from "./createSignal";
import { waitAtMost } from "./waitAtMost";

/** After each of the calls; the splash screen may be waiting. */
const PAUSES = [250, 750, 2000, 5000];

/**
 * For calls of the device that fail or get lost now and then, and may be repeated. The first answer
 * counts, also a late one.
 */
export async function callPatiently<Answer>(call: () => Promise<Answer>): Promise<Answer> {
  const answers: Answer[] = [];
  const answered = createSignal();
  let failure: unknown = new Error("The device doesn't answer");
  for (const pause of PAUSES) {
    call().then(
      (answer) => {
        answers.push(answer);
        answered.settle();
      },
      (error) => {
        failure = error;
      },
    );
    await waitAtMost(pause, answered.promise);
    if (answers.length > 0) return answers[0] as Answer;
  }
  throw failure;
}
