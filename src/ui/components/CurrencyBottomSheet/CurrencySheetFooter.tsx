import { isEnvStaging } from "@/config/environments";
import type { Currency } from "@/services/backend/master-data/records";
import { getCurrencyCodes } from "@/services/platform/deviceLocale";
import { DismissButton } from "../DismissButton";
import { Text } from "../Text";

/** Tells testers why a currency was chosen for them. */
const Diagnostics = ({ currencies = [] }: { currencies?: readonly Currency[] }) => (
  <>
    <Text status="error">__STAGING ONLY__</Text>
    <Text>user: {JSON.stringify(getCurrencyCodes())}</Text>
    <Text>api: {JSON.stringify(currencies.map(({ id }) => id))}</Text>
  </>
);

export const CurrencySheetFooter = ({ currencies }: { currencies?: readonly Currency[] }) => (
  <>
    <DismissButton />
    {isEnvStaging() && <Diagnostics currencies={currencies} />}
  </>
);
