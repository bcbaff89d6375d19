import { useTranslation } from "react-i18next";
import { HeaderEnd } from "@/ui/navigation/HeaderEnd";
import { ModalHeaderButton } from "@/ui/navigation/ModalHeaderButton";
import { useAddBooking } from "./useAddBooking";

/** Translates itself, as the header is given it only once. */
export const AddBookingHeaderButton = () => {
  const { t } = useTranslation();

  return (
    <HeaderEnd>
      <ModalHeaderButton isBold text={t("add")} onPress={useAddBooking()} />
    </HeaderEnd>
  );
};
