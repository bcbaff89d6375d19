import { i18n } from "@/i18n/i18n";
import { logError } from "@/services/platform/logging";
import { showToastOrAlert } from "@/ui/components/notices";

/** Runs what a control of these screens does; a failure is recorded and told. */
export const runAction = async (
  functionName: string,
  action: () => Promise<void>,
): Promise<void> => {
  try {
    await action();
  } catch (error) {
    logError({ functionName, error });
    showToastOrAlert({ message: i18n.t("errorMessages:something_went_wrong_body_default") });
  }
};
