import { useRef } from "react";
import type { Currency } from "@/services/backend/master-data/records";
import { useAppDispatch } from "@/state/hooks";
import { systemSlice } from "@/state/system/systemSlice";
import { BottomSheetWithChildren, type BottomSheetWithChildrenProps } from "../BottomSheet";
import { CurrencyBottomSheetContent } from "./CurrencyBottomSheetContent";

/** Stores the chosen currency when it closes. */
export const CurrencyBottomSheet = (props: Omit<BottomSheetWithChildrenProps, "children">) => {
  const dispatch = useAppDispatch();
  const chosenCurrency = useRef<Currency>(undefined);

  const storeChoice = () => {
    const currency = chosenCurrency.current;
    // Kept, it would undo what has been chosen elsewhere by the time this sheet closes again.
    chosenCurrency.current = undefined;
    if (currency) dispatch(systemSlice.actions.setPreferredCurrency(currency));
  };

  return (
    <BottomSheetWithChildren onDismiss={storeChoice} {...props}>
      <CurrencyBottomSheetContent
        onSelect={(currency) => {
          chosenCurrency.current = currency;
        }}
      />
    </BottomSheetWithChildren>
  );
};
