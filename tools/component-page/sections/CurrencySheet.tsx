/*
 * Shows the id of the preferred currency from the store on a button that opens the currency sheet.
 * No callback links the two: the label follows the store through the selector.
 */
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { useAppSelector } from "@/state/hooks";
import { selectPreferredCurrency } from "@/state/system/selectors";
import type { BottomSheetHandle } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { CurrencyBottomSheet } from "@/ui/components/CurrencyBottomSheet";
import { Specimen } from "../Specimen";

export const CurrencySheet = () => {
  const { t } = useTranslation();
  // Null until the sheet has mounted, hence the optional call in onPress.
  const sheet = useRef<BottomSheetHandle>(null);
  const { id } = useAppSelector(selectPreferredCurrency);

  return (
    <Specimen state="stores the choice when it closes">
      <Button label={`${t("general:currency")}: ${id}`} onPress={() => sheet.current?.present()} />
      <CurrencyBottomSheet ref={sheet} />
    </Specimen>
  );
};
