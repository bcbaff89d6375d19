import { BottomSheetModalProvider } from "@gorhom/bottom-sheet";
import { QueryClientProvider } from "@tanstack/react-query";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { queryClient } from "@/services/backend/queryClient";
import { useAppSelector } from "@/state/hooks";
import { selectPreferredCurrency } from "@/state/system/selectors";
import type { BottomSheetHandle } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { CurrencyBottomSheet } from "@/ui/components/CurrencyBottomSheet";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import { Specimen } from "../Specimen";

/** A sheet draws its content where the nearest sheet provider stands, with what is around that. */
export const CurrencySheet = () => {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetHandle>(null);
  const { id } = useAppSelector(selectPreferredCurrency);

  return (
    <QueryClientProvider client={queryClient}>
      <AnalyticsScreenProvider>
        <BottomSheetModalProvider>
          <Specimen state="stores the choice when it closes">
            <Button
              label={`${t("general:currency")}: ${id}`}
              onPress={() => sheet.current?.present()}
            />
            <CurrencyBottomSheet ref={sheet} />
          </Specimen>
        </BottomSheetModalProvider>
      </AnalyticsScreenProvider>
    </QueryClientProvider>
  );
};
