import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { type ScrollViewInstance, StyleSheet, View } from "react-native";
import type { ModalScreen } from "@/navigation/routeNames";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { AnalyticsScreen } from "@/services/platform/analytics";
import { awaitStateUpdate } from "@/state/awaitStateUpdate";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { showToastOrAlert } from "@/ui/components/notices";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import PaxSelectionIllustration from "@/ui/illustrations/PaxSelectionIllustration";
import { RouteAwareIdentityProvider } from "@/ui/navigation/RouteAwareIdentityProvider";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useModalHeader } from "@/ui/navigation/useModalHeader";
import { usePreventCloseOnlineCheckin } from "../step-frame/usePreventCloseOnlineCheckin";
import { ContactFields } from "./ContactFields";
import { CountryFields } from "./CountryFields";
import { usePersonalDataForm } from "./usePersonalDataForm";

const createStyles = ({ colors: { background }, safeAreaInsets, spacing }: StyleContext) => {
  const { gapL } = spacing;
  return StyleSheet.create({
    content: {
      gap: gapL,
      paddingTop: gapL,
      paddingBottom: gapL + safeAreaInsets.bottom,
      paddingLeft: gapL + safeAreaInsets.left,
      paddingRight: gapL + safeAreaInsets.right,
    },
    /** It brings margins of its own. */
    banner: { marginHorizontal: -gapL },
    header: { alignItems: "center", gap: gapL },
    separator: { height: 1, backgroundColor: background.tertiary },
  });
};

/** The form for the personal data of one passenger, over the check-in. */
export const AddPersonalDataModal = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.AddPersonalDataModal>;
}) => {
  const { deliveryId, paxId, identityTag = "AddPersonalDataModal" } = route.params;
  const { t } = useTranslation(["oci", "general", "errorMessages"]);
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const form = usePersonalDataForm(deliveryId, paxId);
  const { isMutationPending, paxMutationErrorCode: errorCode } = form;
  const scrollView = useRef<ScrollViewInstance>(null);
  usePreventCloseOnlineCheckin();

  const close = async () => {
    dispatch(uiSlice.actions.setFinishedAddPersonalData(true));
    await awaitStateUpdate();
    navigation.goBack();
  };

  const save = () => {
    // Where the progress shows, and what becomes of it.
    scrollView.current?.scrollTo({ y: 0 });
    form.handleSave({
      onSuccess: close,
      onError: () => {
        if (!errorCode) return;
        showToastOrAlert({
          title: t("errorMessages:fetch_failed_again_title"),
          message: t("fetch_failed_retry_later"),
        });
      },
    });
  };

  const { handleScroll } = useModalHeader({
    navigation,
    title: t("add_personal_information"),
    leftButtonTitle: t("general:cancel"),
    rightButtonTitle: t("general:done"),
    onBackPress: close,
    onSavePress: save,
    isSaveEnabled:
      form.isFormValid && errorCode !== QueryWithExtensionsErrorCode.Offline && !isMutationPending,
    headerLeftIdentityTag: identityTag,
    headerRightIdentityTag: identityTag,
  });

  return (
    <RouteAwareIdentityProvider identityTag={AnalyticsScreen.OCIAddPersonalInformation}>
      <KeyboardAwareScrollView
        ref={scrollView}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      >
        {isMutationPending && <LoadingIndicator />}
        {errorCode && (
          <View style={styles.banner}>
            <SomethingWentWrong
              size={ErrorViewSize.Small}
              errorCode={errorCode}
              errorMessageKey="error_saving_passenger_details"
              hideButton
            />
          </View>
        )}
        <View style={styles.header}>
          <PaxSelectionIllustration />
          <Text
            center
            categoryIOS={TextCategoryIOS.Title3}
            categoryAndroid={TextCategoryAndroid.TitleLarge}
            accessibilityRole="header"
          >
            {form.selectedPaxFullName}
          </Text>
        </View>
        {form.displayPersonalDataSection && <CountryFields form={form} />}
        {form.displayPersonalDataSection && form.displayContactDataSection && (
          <View style={styles.separator} />
        )}
        {form.displayContactDataSection && <ContactFields form={form} />}
      </KeyboardAwareScrollView>
    </RouteAwareIdentityProvider>
  );
};
AddPersonalDataModal.displayName = "AddPersonalDataModal";
