import { BottomSheetBackdrop, type BottomSheetBackdropProps } from "@gorhom/bottom-sheet";
import { useTranslation } from "react-i18next";
import { coverWholeWindow } from "@/services/platform/appWindow";
import { isBrowser } from "@/services/platform/platform";
import { BLACK_50 } from "@/ui/design-system/tokens";

const cover = { ...coverWholeWindow, backgroundColor: BLACK_50 };

export const SheetBackdrop = ({ style, ...props }: BottomSheetBackdropProps) => {
  const { t } = useTranslation();

  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={1}
      style={[style, cover]}
      // In the browser neither a key nor a screen reader could press it; Escape closes the sheet.
      accessible={!isBrowser}
      accessibilityRole={isBrowser ? null : "button"}
      accessibilityLabel={isBrowser ? null : t("general:close")}
    />
  );
};
