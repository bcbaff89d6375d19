import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { StackScreen } from "@/navigation/routeNames";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { Banner } from "@/ui/components/Banner";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { RefusalContext } from "@/ui/components/InputHolder";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { useRefusal } from "@/ui/forms/useRefusal";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { apisSlice } from "../apisSlice";
import { submitApisContactDetails } from "../submission/submitApisContactDetails";
import { useIsOpen } from "../useIsOpen";
import { ContactFormInputs } from "./ContactFormInputs";
import { useContactForm } from "./useContactForm";

interface ContactDataFormProps {
  route: AppRoute<typeof StackScreen.ApisContactDetail>;
}

const { resetContactDetails, setContactDetails } = apisSlice.actions;
const { dropFailureNotifications, queueBannerNotification } = uiSlice.actions;

/** How the airline reaches everybody on a booking. */
export const ContactDataForm = ({ route }: ContactDataFormProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createFormPageStyles);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isOpen = useIsOpen();
  const { refusal, refuse } = useRefusal();
  const { isSubmitting, hasError } = useAppSelector(({ apis }) => apis.contactDetails);
  const { detailsList, errors, change, inheritAll, check } = useContactForm(
    route.params.bookingRef,
  );

  useEffect(() => {
    const reset = () => {
      dispatch(resetContactDetails());
    };
    reset();
    return reset;
  }, [dispatch]);

  const submit = async () => {
    const request = check();
    if (!request) return refuse();
    dispatch(dropFailureNotifications());
    dispatch(setContactDetails(request));
    const result = await dispatch(submitApisContactDetails());
    if (submitApisContactDetails.fulfilled.match(result)) {
      dispatch(queueBannerNotification({ message: t("general:contact_submitted") }));
      if (isOpen.current) navigation.goBack();
    } else if (!isOpen.current) {
      const message = t("general:contact_details_submit_error");
      dispatch(queueBannerNotification({ message, isFailure: true }));
    }
  };

  return (
    <Container style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={[styles.content, styles.fields]}>
        <RefusalContext value={refusal}>
          {detailsList.map((passenger, index) => (
            <ContactFormInputs
              key={passenger.paxRef.paxIndex}
              passenger={passenger}
              passengerCount={detailsList.length}
              index={index}
              errors={errors}
              onChange={change}
              inheritAll={inheritAll}
            />
          ))}
        </RefusalContext>
        {hasError && (
          <View style={styles.banner}>
            <Banner status="error" description={t("general:contact_details_submit_error")} />
          </View>
        )}
        <ButtonWithClickLogging
          type="primary"
          label={t("general:submit")}
          identityTag="submit"
          disabled={detailsList.length === 0}
          isLoading={isSubmitting}
          onPress={submit}
        />
      </KeyboardAwareScrollView>
    </Container>
  );
};
