/*
 * Lays out the passport form and connects its buttons to the form hook, which holds the values,
 * the validity and the handlers. Saving sits in the header and is possible only with a valid form
 * and no write under way. Deleting is offered only when form.isComplete holds, and goes through an
 * action sheet first.
 */
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import type { StackScreen } from "@/navigation/routeNames";
import { useActionSheet } from "@/services/platform/actionSheet";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { useTheme } from "@/ui/design-system/theme";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import AddTravelDocumentManualIllustration from "@/ui/illustrations/AddTravelDocumentManualIllustration";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useCloseDocumentModal } from "../frame/useCloseDocumentModal";
import { PassportFields } from "./PassportFields";
import { useTravelDocumentManual } from "./useTravelDocumentManual";

/**
 * These tokens don't depend on the theme, so the styles are created once for the module.
 */
const { gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({
  picture: { alignItems: "center", marginBottom: gapL },
  fields: { gap: gapL, marginTop: gapXxl, marginBottom: 2 * gapXxl },
  delete: { alignItems: "center" },
});

/** The form in which a passport is typed, corrected or deleted. */
export const AddTravelDocumentManualScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.AddTravelDocumentManual>;
}) => {
  const { t } = useCmsTranslation();
  const { isDark } = useTheme();
  const showActionSheet = useActionSheet();
  // The hook is handed the function that closes the modal; the screen itself closes nothing after
  // a save or a delete.
  const form = useTravelDocumentManual(route.params, useCloseDocumentModal());
  // A pending write locks saving and deleting alike, so neither can be started on top of the
  // other.
  const { isMutationPending, errorCode } = form;
  const deleteText = t("travelDocumentDataManually/button/delete");

  // Only the destructive button reaches handleDelete; cancelling leaves the form as it is. The
  // theme is passed along because the sheet is opened by a call and isn't rendered below this
  // screen.
  const askToDelete = () =>
    showActionSheet({
      label: deleteText,
      isDark,
      buttons: [
        { text: t("buttons/cancel"), style: "cancel" },
        { text: deleteText, style: "destructive", onPress: form.handleDelete },
      ],
    });

  return (
    <FormPage
      header={{
        title: t("travelDocumentDataManually/header/title"),
        rightButtonTitle: t("general:done", true),
        onSavePress: form.handleSave,
        isSaveEnabled: form.isFormValid && !isMutationPending,
      }}
      isMutationPending={isMutationPending}
      errorCode={errorCode}
    >
      <View style={styles.picture}>
        <AddTravelDocumentManualIllustration />
      </View>
      <Text {...textLooks.body} status="secondary">
        {t("travelDocumentDataManually/instructions")}
      </Text>
      <View style={styles.fields}>
        <PassportFields form={form} />
      </View>
      {form.isComplete && (
        <View style={styles.delete}>
          <Button
            type="ghost"
            size="small"
            leftIcon="TrashOutline"
            label={deleteText}
            onPress={askToDelete}
            disabled={isMutationPending}
          />
        </View>
      )}
    </FormPage>
  );
};
