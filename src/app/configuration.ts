import { createSignal } from "@/common/createSignal";
import { wait } from "@/common/wait";
import { ConfigValues } from "@/config/ConfigValues";
import { configurationSettled } from "@/config/configurationSettled";
import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { remoteConfig } from "@/config/remoteConfig";
import { queryClient } from "@/services/backend/queryClient";

const FIRST_PAUSE = 500;
const LONGEST_PAUSE = 8_000;

/** Settles when the services have addresses: from this start, from an earlier one or from the build. */
export const servicesAddressed = createSignal();

const hasAddresses = () => remoteConfig.getString(ConfigValues.API_URL) !== "";

/** For requests: without addresses they fail, as they do without a network. */
export const waitForConfiguration = async (): Promise<void> => {
  await configurationSettled.promise;
  if (!hasAddresses()) throw new Error("The services have no addresses yet");
};

const refetchFailedQueries = () =>
  queryClient.refetchQueries({
    type: "active",
    predicate: ({ state }) => state.status === "error",
  });

/** Whichever fetch brings them, also one that the start no longer waits for. */
const addressesArrived = () =>
  new Promise<void>((resolve) => {
    const unsubscribe = remoteConfig.subscribe(() => {
      if (!hasAddresses()) return;
      unsubscribe();
      resolve();
    });
  });

const fetchUntilAddressed = async () => {
  for (let pause = FIRST_PAUSE; ; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    await wait(pause);
    if (hasAddresses()) return;
    await fetchRemoteConfigValues();
  }
};

/** A first start without a network gets its configuration as soon as it can be had. */
export const ensureAddresses = async (): Promise<void> => {
  const isLate = !hasAddresses();
  if (isLate) {
    void fetchUntilAddressed();
    await addressesArrived();
  }
  servicesAddressed.settle();
  if (isLate) await refetchFailedQueries();
};
