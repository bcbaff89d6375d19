/*
 * Opens the contact details of a booking, with a wording that depends on whether they have been
 * entered before.
 */
import { useTranslation } from "react-i18next";
import { StackScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

interface ContactDataButtonProps {
  bookingRef: string;
  didEnterContactDetails: boolean;
}

export const ContactDataButton = ({
  bookingRef,
  didEnterContactDetails,
}: ContactDataButtonProps) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // Name and label are chosen as a pair, so the logged click always matches the text that was
  // pressed.
  const [name, label] = didEnterContactDetails
    ? [ButtonName.CONTACT_DATA_CHANGE, t("general:change_contact_data")]
    : [ButtonName.CONTACT_DATA_ENTER, t("general:enter_contact_data")];

  // The tag and the destination are the same in both cases; the screen learns from `bookingRef`
  // which booking is meant.
  return (
    <ButtonWithClickLogging
      type="secondary"
      name={name}
      label={label}
      identityTag="change_contact_data|enter_contact_data"
      onPress={() => navigate(StackScreen.ApisContactDetail, { bookingRef })}
    />
  );
};
