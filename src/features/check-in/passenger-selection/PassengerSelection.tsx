/*
 * Lets the passengers of a delivery be switched on and off, and saves the choice before the
 * personal data follow. The rows are computed anew at each render from the loaded delivery and the
 * switches touched so far, so an answer of the service can update names without undoing a choice.
 * The button in the sticky bottom sends the rows' selection, and only a successful answer leads
 * on. An error in loading or saving replaces the whole list until another try succeeds.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { StackScreen } from "@/navigation/routeNames";
import { AnalyticsScreen } from "@/services/platform/analytics";
import { generateTestID, tID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import PassengerSelectionIllustration from "@/ui/illustrations/PassengerSelectionIllustration";
import { RouteAwareIdentityProvider } from "@/ui/navigation/RouteAwareIdentityProvider";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { useStickyBottom, useStickyBottomAppNavigation } from "@/ui/navigation/stickyBottom";
import { useDelivery } from "../delivery/useDelivery";
import { OnlineCheckInBottom } from "../step-frame/OnlineCheckInBottom";
import { OnlineCheckInModalContainer } from "../step-frame/OnlineCheckInModalContainer";
import { PassengerItem } from "./PassengerItem";
import { PassengerSkeleton } from "./PassengerSkeleton";
import { applySelection, createPassengerRows } from "./passengerRows";

const styles = StyleSheet.create({ list: { gap: Tokens.spacing.gapS } });

/** The first step of a check-in with several passengers: who takes part. */
export const PassengerSelection = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.PassengerSelection>;
}) => {
  // The count is needed only for the placeholders shown before the delivery arrives; without it
  // there is one.
  const { deliveryId, paxCount = 1 } = route.params;
  const { t } = useTranslation("oci");
  const navigation = useStickyBottomAppNavigation();
  const { deliveryQuery, mutateMultiplePax, isMutationPending, modifyMultiplePaxMutation } =
    useDelivery({ deliveryId });
  const { data: delivery } = deliveryQuery;
  /** By the passengers' ids; new answers of the service change none of it. */
  const [toggled, setToggled] = useState<Record<string, boolean>>({});

  // Empty until the delivery is there, which brings up the skeleton and keeps the button disabled,
  // since no row is selected.
  const rows = delivery ? createPassengerRows(delivery, toggled) : [];
  // Before there is a delivery, only loading can have failed; after that, errors of saving count.
  // The same choice decides what another try repeats. A failed reload with a delivery at hand
  // therefore doesn't hide the list.
  const request = delivery ? modifyMultiplePaxMutation : deliveryQuery;

  const save = () => {
    // Without a delivery there are no passengers to send.
    if (!delivery) return;
    // Navigation waits for success, so the next step starts with the saved selection. After a
    // failure this screen stays mounted and the toggled switches are kept.
    mutateMultiplePax(applySelection(delivery.pax, rows), {
      onSuccess: () => navigation.navigate(StackScreen.PersonalData, { deliveryId }),
    });
  };

  // Has to stand before the early return below, because hooks must run in the same order at each
  // render. During an error it gets false instead of the button, and trying again is left to the
  // error view.
  useStickyBottom(
    !request.errorCode && (
      <OnlineCheckInBottom
        buttonLabel={t("passenger_selection.button.continue")}
        onPress={save}
        isButtonDisabled={!rows.some(({ selected }) => selected)}
        isLoading={isMutationPending}
      />
    ),
  );

  if (request.errorCode) {
    return (
      <SomethingWentWrong
        errorCode={request.errorCode}
        onTryAgain={() => void request.manuallyRefetch()}
        isTryingAgain={request.isManuallyRefetching}
      />
    );
  }

  return (
    <RouteAwareIdentityProvider identityTag={AnalyticsScreen.OCIPassengerSelection}>
      <OnlineCheckInModalContainer
        header={<PassengerSelectionIllustration testID={tID("PassengerSelectionSVG")} />}
        title={t("passenger_selection.title")}
        testID="passenger_selection"
      >
        <View style={styles.list} testID={generateTestID("passenger_list")}>
          {rows.length === 0 && <PassengerSkeleton count={paxCount} />}
          {rows.map((passenger, index) => (
            <PassengerItem
              key={passenger.id}
              passenger={passenger}
              onToggle={(paxId, isSelected) =>
                setToggled((earlier) => ({ ...earlier, [paxId]: isSelected }))
              }
              // The next step begins with what was sent.
              disabled={isMutationPending}
              index={index}
              passengersLength={rows.length}
              testID="passenger_list_item"
            />
          ))}
        </View>
      </OnlineCheckInModalContainer>
    </RouteAwareIdentityProvider>
  );
};
