/*
 * Checks that an environment set in the app's store reaches the configuration without being handed
 * over, and that the Optimizely environment stays as it was.
 */
import { getSelectedEnvironments, ServerEnvironment } from "@/config/environments";
import { store } from "./store";
import { systemSlice } from "./system/systemSlice";

test("the configuration follows the environments chosen in the store", () => {
  store.dispatch(systemSlice.actions.setEnv(ServerEnvironment.Preprod));

  expect(getSelectedEnvironments()).toMatchObject({
    selectedEnvironment: "PREPROD",
    selectedOptimizelyEnvironment: "PRODUCTION",
  });
});
