import { getFlagEmojiFromCurrency } from "@/common/flags";
import type { Currency } from "@/services/backend/master-data/records";
import { isBrowser } from "@/services/platform/platform";
import type { ItemProps } from "../Item";
import { Radio } from "../Radio";

const describeCurrency = ({ id, symbol }: Currency) =>
  [`${getFlagEmojiFromCurrency(id)} ${id}`, symbol].filter(Boolean).join(" / ");

export const createCurrencyRow = (
  currency: Currency,
  selected: boolean,
  onPress: () => void,
): ItemProps => {
  const label = describeCurrency(currency);
  const control = { role: "radio", "aria-checked": selected } as const;
  return {
    ...control,
    label,
    onPress,
    rightChildren: (
      <Radio
        // Screen readers find the row in the browser, but only what lies in it on phones.
        {...(!isBrowser && { ...control, accessibilityLabel: label })}
        tabIndex={-1}
        selected={selected}
        onPress={onPress}
        testID={`currency_select_${currency.id}`}
      />
    ),
  };
};
