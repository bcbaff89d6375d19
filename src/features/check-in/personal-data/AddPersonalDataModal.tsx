/*
 * Shows the form in which one passenger's countries and contact data are entered. The route names
 * the delivery and the passenger, `usePersonalDataForm` makes one form object from them, and the
 * header, the sections and the error display all read that object. Cancel closes at once, while
 * done goes through `handleSave` first.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { ModalScreen } from "@/navigation/routeNames";
import { AnalyticsScreen } from "@/services/platform/analytics";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import PaxSelectionIllustration from "@/ui/illustrations/PaxSelectionIllustration";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import { useLeaveFinishedForm } from "@/ui/navigation/flow/useLeaveFinishedForm";
import { RouteAwareIdentityProvider } from "@/ui/navigation/RouteAwareIdentityProvider";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { PassengerHeader } from "../step-frame/PassengerHeader";
import { usePreventCloseOnlineCheckin } from "../step-frame/usePreventCloseOnlineCheckin";
import { ContactFields } from "./ContactFields";
import { CountryFields } from "./CountryFields";
import { usePersonalDataForm } from "./usePersonalDataForm";

const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    content: { gap: spacing.gapL },
    separator: { height: 1, backgroundColor: background.tertiary },
  });

/** The form for the personal data of one passenger, over the check-in. */
export const AddPersonalDataModal = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.AddPersonalDataModal>;
}) => {
  // An opener that passes no `identityTag` gets the modal's own name; both header buttons carry
  // the same tag.
  const { deliveryId, paxId, identityTag = "AddPersonalDataModal" } = route.params;
  const { t } = useTranslation(["oci", "general"]);
  const styles = useThemeAwareObject(createStyles);
  // The sections get this one object as a prop, so the fields they change belong to the same form
  // that the header saves.
  const form = usePersonalDataForm(deliveryId, paxId);
  // Serves both ways out: cancel calls it directly, and saving receives it as a callback.
  const close = useLeaveFinishedForm("setFinishedAddPersonalData");
  usePreventCloseOnlineCheckin();

  // Each section has its own flag, and the separator needs both. A form with contact fields alone
  // therefore has no line above them.
  return (
    <RouteAwareIdentityProvider identityTag={AnalyticsScreen.OCIAddPersonalInformation}>
      <FormPage
        header={{
          title: t("add_personal_information"),
          leftButtonTitle: t("general:cancel"),
          rightButtonTitle: t("general:done"),
          onBackPress: close,
          // `close` is handed over, not called, so it is up to `handleSave` when the form goes
          // away. Calling it here would close the form without waiting for the save.
          onSavePress: () => form.handleSave(close),
          isSaveEnabled: form.isFormValid && form.canSave,
          headerLeftIdentityTag: identityTag,
          headerRightIdentityTag: identityTag,
        }}
        isMutationPending={form.isMutationPending}
        errorCode={form.paxMutationErrorCode}
        errorMessageKey="error_saving_passenger_details"
        contentStyle={styles.content}
      >
        <PassengerHeader
          top={<PaxSelectionIllustration />}
          passengerName={form.selectedPaxFullName}
        />
        {form.displayPersonalDataSection && <CountryFields form={form} />}
        {form.displayPersonalDataSection && form.displayContactDataSection && (
          <View style={styles.separator} />
        )}
        {form.displayContactDataSection && <ContactFields form={form} />}
      </FormPage>
    </RouteAwareIdentityProvider>
  );
};
AddPersonalDataModal.displayName = "AddPersonalDataModal";
