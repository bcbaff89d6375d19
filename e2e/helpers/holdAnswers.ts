import { control } from "./harness";

/**
 * The services below a path keep their answers back until the journey lets them go. The app gives a
 * service up after 15 seconds, unless it was opened with `isPatient`.
 */
export const holdAnswers = async (path: string) => {
  await control("PUT", "faults", [{ path, hold: true }]);
  return () => control("PUT", "faults", []);
};
