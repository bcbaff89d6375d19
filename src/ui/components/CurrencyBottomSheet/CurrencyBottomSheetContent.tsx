import { useMemo, useState } from "react";
import { useTranslation } from "react-i18next";
import { getFlagEmojiFromCurrency } from "@/common/flags";
import { isEnvStaging } from "@/config/environments";
import type { Currency } from "@/services/backend/master-data/records";
import { useCurrencies } from "@/services/backend/queries/useCurrencies";
import { AnalyticsAction, AnalyticsEvent, AnalyticsParam } from "@/services/platform/analytics";
import { getCurrencyCodes } from "@/services/platform/deviceLocale";
import { useAppSelector } from "@/state/hooks";
import { selectInstallationId, selectPreferredCurrency } from "@/state/system/selectors";
import { CustomBottomSheetFlatList } from "../BottomSheet";
import { createRadioRow } from "../createRadioRow";
import { DismissButton } from "../DismissButton";
import { ListItem } from "../List";
import { Text } from "../Text";
import { useAnalyticsScreenContext, useBottomSheetAnalyticsLogger } from "../tracking";

/** Tells testers why a currency was chosen for them. */
const Diagnostics = ({ currencies = [] }: { currencies?: readonly Currency[] }) => (
  <>
    <Text status="error">__STAGING ONLY__</Text>
    <Text>user: {JSON.stringify(getCurrencyCodes())}</Text>
    <Text>api: {JSON.stringify(currencies.map(({ id }) => id))}</Text>
  </>
);

const CurrencySheetFooter = ({ currencies }: { currencies?: readonly Currency[] }) => (
  <>
    <DismissButton />
    {isEnvStaging() && <Diagnostics currencies={currencies} />}
  </>
);

const describeCurrency = ({ id, symbol }: Currency) =>
  [`${getFlagEmojiFromCurrency(id)} ${id}`, symbol].filter(Boolean).join(" / ");

export const CurrencyBottomSheetContent = ({
  onSelect,
}: {
  onSelect: (currency: Currency) => void;
}) => {
  const { t } = useTranslation();
  const currencies = useCurrencies();
  const installationId = useAppSelector(selectInstallationId);
  const { id: preferredId } = useAppSelector(selectPreferredCurrency);
  const [chosenId, setChosenId] = useState<string>();
  const selectedId = chosenId ?? preferredId;
  const footer = useMemo(() => <CurrencySheetFooter currencies={currencies} />, [currencies]);
  const { log } = useAnalyticsScreenContext();
  useBottomSheetAnalyticsLogger({ category: "currency_sheet" });

  const select = (currency: Currency) => {
    log({
      event: AnalyticsEvent.BottomSheet,
      category: "currency",
      action: AnalyticsAction.Select,
      otherParams: {
        [AnalyticsParam.Currency]: currency.id,
        [AnalyticsParam.ClientId]: installationId,
      },
    });
    setChosenId(currency.id);
    onSelect(currency);
  };

  return (
    <CustomBottomSheetFlatList
      header={t("general:currency")}
      data={currencies}
      extraData={selectedId}
      keyExtractor={({ id }) => id}
      ListFooterComponent={footer}
      renderItem={({ item, index }) => (
        <ListItem
          index={index}
          item={createRadioRow({
            label: describeCurrency(item),
            selected: item.id === selectedId,
            onPress: () => select(item),
            testID: `currency_select_${item.id}`,
          })}
        />
      )}
    />
  );
};
