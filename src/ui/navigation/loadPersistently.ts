import { onlineManager } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";
import { createListeners } from "@/common/createListeners";
import { logError } from "@/services/platform/logging";

const FIRST_PAUSE = 500;
const LONGEST_PAUSE = 8_000;

let failingLoads = 0;
const changes = createListeners();

const changeFailingLoads = (difference: number) => {
  failingLoads += difference;
  changes.notify();
};

/** Whether something can't be loaded, other than what is only slow to come. */
export const useHasFailingLoads = (): boolean =>
  useSyncExternalStore(changes.subscribe, () => failingLoads > 0);

/** Ends early when the network is back. */
const pauseAtMost = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const goOn = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(goOn, milliseconds);
    const unsubscribe = onlineManager.subscribe((isOnline) => isOnline && goOn());
  });

/** A screen that can't be loaded, mostly for want of a network, comes as soon as it can be. */
export const loadPersistently = async <Module>(
  name: string,
  load: () => Promise<Module>,
): Promise<Module> => {
  for (let pause = FIRST_PAUSE; ; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    try {
      const module = await load();
      if (pause > FIRST_PAUSE) changeFailingLoads(-1);
      return module;
    } catch (error) {
      if (pause === FIRST_PAUSE) {
        logError({ functionName: `lazyScreen>${name}`, error });
        changeFailingLoads(1);
      }
      await pauseAtMost(pause);
    }
  }
};
