import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { type ScrollViewInstance, View } from "react-native";
import { usePassengerDebugAutoFill } from "@/developer/shared";
import type { ModalScreen } from "@/navigation/routeNames";
import { PaxTypeId } from "@/services/backend/cart/enumerations";
import { awaitStateUpdate } from "@/state/awaitStateUpdate";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useModalHeader } from "@/ui/navigation/useModalHeader";
import { useCart } from "../cart/useCart";
import { createDetailsFormStyles } from "../step-frame/createDetailsFormStyles";
import { usePreventCloseFlightSearchAndBook } from "../usePreventCloseFlightSearchAndBook";
import { AddPassengerDetailsModalSkeleton } from "./AddPassengerDetailsModalSkeleton";
import { getPassengerFormTexts } from "./getPassengerFormTexts";
import { PassengerDetailsFields } from "./PassengerDetailsFields";
import { PassengerTypeDisplay } from "./PassengerTypeDisplay";
import { usePassengerDetailsForm } from "./usePassengerDetailsForm";

const SCREEN_ID = "flightbook_addpassengerdetails";

const createTestID = (part: string) => generateTestID([SCREEN_ID, part]);

/** The form for one of the cart's passengers, over the purchase. */
export const AddPassengerDetailsModal = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.AddPassengerDetailsModal>;
}) => {
  const { cartId, paxId } = route.params;
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createDetailsFormStyles);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const scrollView = useRef<ScrollViewInstance>(null);
  const { cartQuery, mutateCartPax, cartPaxMutation } = useCart({ cartId, paxId });
  const passengers = cartQuery.data?.pax;
  const passenger = passengers?.find(({ id }) => id === paxId);
  const form = usePassengerDetailsForm(passenger);
  const fillWithTestData = usePassengerDebugAutoFill({
    cartId,
    cart: cartQuery.data,
    paxId,
    currentPax: passenger,
    mutateCartPax,
    setFormData: form.change,
  });
  usePreventCloseFlightSearchAndBook();

  const save = () => {
    // Where the progress shows, and what becomes of it.
    scrollView.current?.scrollTo({ y: 0, animated: true });
    mutateCartPax(form.createUpdate(), {
      onSuccess: async () => {
        dispatch(uiSlice.actions.setFinishedAddPassengerDetails(true));
        await awaitStateUpdate();
        navigation.goBack();
      },
    });
  };

  const { handleScroll } = useModalHeader({
    navigation,
    title: t("translationBundle:addPassengerDetails:modalTitle"),
    leftButtonTitle: t("general:cancel"),
    rightButtonTitle: t(["translationBundle:buttons:done", "general:done"]),
    onSavePress: save,
    isSaveEnabled: form.canSave,
  });

  if (cartQuery.errorCode && !cartQuery.data) {
    return (
      <SomethingWentWrong
        errorCode={cartQuery.errorCode}
        errorMessageKey="error_passenger_details_cart"
        onTryAgain={cartQuery.manuallyRefetch}
        isTryingAgain={cartQuery.isManuallyRefetching}
      />
    );
  }
  if (cartQuery.isPending) {
    return <AddPassengerDetailsModalSkeleton testID={createTestID("skeleton")} />;
  }

  const texts = getPassengerFormTexts(t, passenger, passengers);
  return (
    <KeyboardAwareScrollView
      ref={scrollView}
      onScroll={handleScroll}
      scrollEventThrottle={16}
      contentContainerStyle={styles.content}
      testID={createTestID("scroll_view")}
    >
      {cartPaxMutation.isPending && <LoadingIndicator />}
      {cartPaxMutation.errorCode && !cartPaxMutation.isPending && (
        <View style={styles.banner}>
          <SomethingWentWrong
            size={ErrorViewSize.Small}
            errorCode={cartPaxMutation.errorCode}
            errorMessageKey="error_saving_passenger_details"
            hideButton
          />
        </View>
      )}
      <View style={styles.header} testID={createTestID("header")}>
        <PassengerTypeDisplay
          passengerType={passenger?.paxTypeId ?? PaxTypeId.ADULT}
          passengerTypeLabel={texts.typeLabel}
          testID={createTestID("passenger_type")}
        />
        <Text
          categoryIOS={TextCategoryIOS.Headline}
          categoryAndroid={TextCategoryAndroid.TitleLarge}
          accessibilityRole="header"
          onPress={fillWithTestData}
          testID={createTestID("headline")}
        >
          {texts.headline}
        </Text>
        <Text
          categoryIOS={TextCategoryIOS.BodyRegular}
          categoryAndroid={TextCategoryAndroid.BodyMedium}
          status="secondary"
          testID={createTestID("subline")}
        >
          {texts.subline}
        </Text>
      </View>
      <PassengerDetailsFields form={form} ageHint={texts.ageHint} testID={SCREEN_ID} />
    </KeyboardAwareScrollView>
  );
};
AddPassengerDetailsModal.displayName = "AddPassengerDetailsModal";
