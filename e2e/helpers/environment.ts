import { TestEnvironment } from "jest-environment-node";

declare global {
  /** How the present journey has failed, which hooks aren't told. */
  var failure: unknown;
}

export default class JourneyEnvironment extends TestEnvironment {
  handleTestEvent({ name, error }: { name: string; error?: unknown }) {
    if (name === "test_start") this.global.failure = undefined;
    if (name === "test_fn_failure") this.global.failure = error;
  }
}
