import { useMemo, useState } from "react";
import { useTranslation } from "react-i18next";
import type { Currency } from "@/services/backend/master-data/records";
import { useCurrencies } from "@/services/backend/queries/useCurrencies";
import { AnalyticsAction, AnalyticsEvent, AnalyticsParam } from "@/services/platform/analytics";
import { useAppSelector } from "@/state/hooks";
import { selectInstallationId, selectPreferredCurrency } from "@/state/system/selectors";
import { CustomBottomSheetFlatList } from "../BottomSheet";
import { createRadioRow } from "../createRadioRow";
import { ListItem } from "../List";
import { useAnalyticsScreenContext, useBottomSheetAnalyticsLogger } from "../tracking";
import { CurrencySheetFooter } from "./CurrencySheetFooter";
import { describeCurrency } from "./describeCurrency";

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
