/*
 * Shows the two number fields of one passenger and saves them together. The hook
 * useTsaPreCheckForm owns the values, their validation messages and the write; this component only
 * draws that state and passes typing and saving back to it. An error of the write appears in the
 * page frame, an error in a number at its field.
 */
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import type { ModalScreen } from "@/navigation/routeNames";
import { TextInput } from "@/ui/components/TextInput";
import { Tokens } from "@/ui/design-system/tokens";
import TsaPreCheckIllustration from "@/ui/illustrations/TsaPreCheckIllustration";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { PassengerHeader } from "../../step-frame/PassengerHeader";
import { TsaPreCheckFormInput, useTsaPreCheckForm } from "./useTsaPreCheckForm";

const { gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({ fields: { gap: gapL, paddingTop: gapXxl } });

/** The form for both numbers of one passenger. */
export const AddTsaPreCheck = ({
  route,
}: {
  /**
   * ModalScreen is needed for its type alone, hence the type import at the top, which leaves
   * nothing behind at runtime.
   */
  route: AppRoute<typeof ModalScreen.AddTsaPreCheck>;
}) => {
  const { t } = useCmsTranslation();
  const navigation = useAppNavigation();
  const form = useTsaPreCheckForm(route.params);
  // handleChange takes the name of a field and returns the handler for its text, so one function
  // serves both inputs. While a write is pending both are disabled, so what is on screen stays
  // what was sent.
  const { handleChange, isMutationPending } = form;

  return (
    <FormPage
      header={{
        title: t("tsa/header/title"),
        leftButtonTitle: t("buttons/cancel"),
        // goBack is handed over as a callback and not called here: the hook decides when the page
        // may close, and a failed write can still be shown on it.
        onSavePress: () => form.handleSave(navigation.goBack),
        isSaveEnabled: form.isSaveEnabled,
      }}
      isMutationPending={isMutationPending}
      errorCode={form.paxMutationErrorCode}
    >
      <PassengerHeader top={<TsaPreCheckIllustration />} passengerName={form.selectedPaxFullName} />
      <View style={styles.fields}>
        <TextInput
          label={t("tsa/ktn/title")}
          hint={t("tsa/ktn/explanation")}
          value={form.knownTravelerNumber}
          onChangeText={handleChange(TsaPreCheckFormInput.KnownTravelerNumber)}
          error={form.knownTravelerNumberValidationError}
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect={false}
          disabled={isMutationPending}
        />
        <TextInput
          label={t("tsa/redress/title")}
          hint={t("tsa/redress/explanation")}
          value={form.redressNumber}
          onChangeText={handleChange(TsaPreCheckFormInput.RedressNumber)}
          error={form.redressNumberValidationError}
          keyboardType="number-pad"
          disabled={isMutationPending}
        />
      </View>
    </FormPage>
  );
};
