/*
 * Lets the user edit one passenger of the shared cart and saves the change to the service. The
 * route names cart and passenger; `useCart` supplies the cached cart, from which the passenger is
 * picked to feed the form. Typing changes only the form's state, and "done" sends the update built
 * from it. The screen leaves after the service has accepted the change, while a refusal shows up
 * through the mutation's error code on the same page.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { usePassengerDebugAutoFill } from "@/developer/shared";
import type { ModalScreen } from "@/navigation/routeNames";
import { PaxTypeId } from "@/services/backend/cart/enumerations";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import { useLeaveFinishedForm } from "@/ui/navigation/flow/useLeaveFinishedForm";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { useCart } from "../cart/useCart";
import { usePreventCloseFlightSearchAndBook } from "../usePreventCloseFlightSearchAndBook";
import { AddPassengerDetailsModalSkeleton } from "./AddPassengerDetailsModalSkeleton";
import { getPassengerFormTexts } from "./getPassengerFormTexts";
import { PassengerDetailsFields } from "./PassengerDetailsFields";
import { PassengerTypeDisplay } from "./PassengerTypeDisplay";
import { usePassengerDetailsForm } from "./usePassengerDetailsForm";

const SCREEN_ID = "flightbook_addpassengerdetails";

const { gapS, gapXl } = Tokens.spacing;

const styles = StyleSheet.create({ content: { gap: gapXl }, header: { gap: gapS } });

const createTestID = (part: string) => generateTestID([SCREEN_ID, part]);

/** The form for one of the cart's passengers, over the purchase. */
export const AddPassengerDetailsModal = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.AddPassengerDetailsModal>;
}) => {
  const { cartId, paxId } = route.params;
  const { t } = useTranslation();
  const leave = useLeaveFinishedForm("setFinishedAddPassengerDetails");
  // `paxId` has to be passed here as well: without it `mutateCartPax` sends nothing and only logs
  // a warning.
  const { cartQuery, mutateCartPax, cartPaxMutation } = useCart({ cartId, paxId });
  const passengers = cartQuery.data?.pax;
  // Undefined until the cart has loaded, and also if the cart holds no passenger with this id. The
  // hooks and texts below run in both cases; the type icon then falls back to an adult.
  const passenger = passengers?.find(({ id }) => id === paxId);
  const form = usePassengerDetailsForm(passenger);
  // The handler sits on the headline's `onPress`. It is given both ways to write: `form.change`
  // for what is on the screen and `mutateCartPax` for the cart itself.
  const fillWithTestData = usePassengerDebugAutoFill({
    cartId,
    cart: cartQuery.data,
    paxId,
    currentPax: passenger,
    mutateCartPax,
    setFormData: form.change,
  });
  usePreventCloseFlightSearchAndBook();

  const drawCover = () => {
    // The failure covers the form only when there is no cart to show. If a refetch fails over a
    // cached cart, the form stays, and with it what has been typed.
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
    // Once the cart is there this yields false, which means no cover.
    return (
      cartQuery.isPending && <AddPassengerDetailsModalSkeleton testID={createTestID("skeleton")} />
    );
  };

  const texts = getPassengerFormTexts(t, passenger, passengers);
  return (
    <FormPage
      header={{
        title: t("translationBundle:addPassengerDetails:modalTitle"),
        leftButtonTitle: t("general:cancel"),
        rightButtonTitle: t(["translationBundle:buttons:done", "general:done"]),
        // `leave` is passed with the call and so runs after the mutation's own `onSuccess`, which
        // has by then put the answer into the cached cart. The screen below therefore already
        // shows the new details. On an error it isn't called, and the form stays open for another
        // try.
        onSavePress: () => mutateCartPax(form.createUpdate(), { onSuccess: leave }),
        isSaveEnabled: form.canSave,
      }}
      cover={drawCover()}
      isMutationPending={cartPaxMutation.isPending}
      errorCode={cartPaxMutation.errorCode}
      errorMessageKey="error_saving_passenger_details"
      contentStyle={styles.content}
      testID={createTestID("scroll_view")}
    >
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
    </FormPage>
  );
};
AddPassengerDetailsModal.displayName = "AddPassengerDetailsModal";
