import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import type { StackScreen } from "@/navigation/routeNames";
import { Button } from "@/ui/components/Button";
import { TextInput } from "@/ui/components/TextInput";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import PaxSelectionIllustration from "@/ui/illustrations/PaxSelectionIllustration";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { ForAllPassengersSwitch } from "../../step-frame/ForAllPassengersSwitch";
import { PassengerHeader } from "../../step-frame/PassengerHeader";
import { useCloseDocumentModal } from "../frame/useCloseDocumentModal";
import { EmergencyContactInput, useEditEmergencyContact } from "./useEditEmergencyContact";

const createStyles = ({
  colors: { border },
  safeAreaInsets,
  spacing: { gapL, gapS, gapXxl },
}: StyleContext) =>
  StyleSheet.create({
    fields: { gap: gapL, paddingVertical: gapXxl },
    footer: {
      alignItems: "center",
      paddingTop: gapS,
      paddingBottom: gapS + safeAreaInsets.bottom,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: border.opaque,
    },
  });

/** Names the one who is called in an emergency, for one passenger or for all. */
export const EditEmergencyContactScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.EditEmergencyContact>;
}) => {
  const { t } = useCmsTranslation();
  const { t: translate } = useTranslation("oci");
  const styles = useThemeAwareObject(createStyles);
  const close = useCloseDocumentModal();
  const form = useEditEmergencyContact(route.params);
  const { isMutationPending, handleChange } = form;

  return (
    <FormPage
      header={{
        title: t("emergencyContactInput/title"),
        onSavePress: () => form.handleSave(close),
        onBackPress: close,
        isSaveEnabled: form.isFormValid && form.canSave,
      }}
      isMutationPending={isMutationPending}
      errorCode={form.paxMutationErrorCode}
      footer={
        form.hasExistingEmergencyContact && (
          <View style={styles.footer}>
            <Button
              type="ghost"
              size="xs"
              label={translate("delete_emergency_contact")}
              leftIcon="TrashOutline"
              onPress={() => form.handleDelete(close)}
              disabled={isMutationPending}
              identityTag="oci:delete_emergency_contact"
              testID={tID("delete_emergency_contact_button")}
            />
          </View>
        )
      }
    >
      <PassengerHeader
        top={<PaxSelectionIllustration width={160} height={80} />}
        passengerName={form.selectedPaxFullName}
      />
      <View style={styles.fields}>
        <TextInput
          label={t("emergencyContactInput/name/title")}
          value={form.emergencyContactName}
          onChangeText={handleChange(EmergencyContactInput.Name)}
          disabled={isMutationPending}
        />
        <TextInput
          label={t("emergencyContactInput/lastName/title")}
          value={form.emergencyContactLastName}
          onChangeText={handleChange(EmergencyContactInput.LastName)}
          disabled={isMutationPending}
        />
        <TextInput
          label={t("emergencyContactInput/phone/title")}
          hint={t("emergencyContactInput/phone/explanation")}
          value={form.phoneNumber}
          onChangeText={handleChange(EmergencyContactInput.PhoneNumber)}
          error={form.phoneValidationError}
          keyboardType="phone-pad"
          autoComplete="tel"
          textContentType="telephoneNumber"
          disabled={isMutationPending}
        />
        {form.paxCount > 1 && (
          <ForAllPassengersSwitch
            text={t("emergencyContactInput/useDestinationForAllPassengers")}
            isForAllPassengers={form.isForAllPassengers}
            onToggle={form.setIsForAllPassengers}
            disabled={isMutationPending}
          />
        )}
      </View>
    </FormPage>
  );
};
