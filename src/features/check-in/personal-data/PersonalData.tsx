/*
 * Lists the selected passengers with their personal data and lets the user go on once everybody's
 * is complete. `useDelivery` supplies the query and the passengers, each card opens the form modal
 * for its passenger, and the button leads to the step that `getNextOCIStep` picks from the
 * delivery. Without a delivery the page shows an error or skeletons, depending on whether there is
 * an error code.
 */
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { ModalScreen, type StackScreen } from "@/navigation/routeNames";
import { useCountries } from "@/services/backend/queries/useCountries";
import { AnalyticsScreen } from "@/services/platform/analytics";
import { logError } from "@/services/platform/logging";
import { SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { useRouteAwareIdentityContext, useSetAnalyticsScreen } from "@/ui/components/tracking";
import { useLazyFlag } from "@/ui/components/useLazyFlag";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { RouteAwareIdentityProvider } from "@/ui/navigation/RouteAwareIdentityProvider";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { useStickyBottom, useStickyBottomAppNavigation } from "@/ui/navigation/stickyBottom";
import { useDelivery } from "../delivery/useDelivery";
import { getNextOCIStep } from "../flow/stepOrder";
import { getPersonalDataState } from "../passengers/passengerRules";
import { OnlineCheckInBottom } from "../step-frame/OnlineCheckInBottom";
import { OnlineCheckInModalContainer } from "../step-frame/OnlineCheckInModalContainer";
import { PaxInfoCardSkeleton } from "./PaxInfoCardSkeleton";
import { PersonalDataCard } from "./PersonalDataCard";

const SCREEN_ID = "OCI_PersonalData";

/** The step that needs the nationality, the residence and the contact data of everybody who flies. */
export const PersonalData = ({ route }: { route: AppRoute<typeof StackScreen.PersonalData> }) => {
  const { deliveryId } = route.params;
  const { t } = useTranslation(["oci", "general"]);
  const navigation = useStickyBottomAppNavigation();
  const { deliveryQuery, selectedPax } = useDelivery({ deliveryId });
  const { data: delivery, error, errorCode, isLoading } = deliveryQuery;
  const countries = useCountries();
  // Read outside the provider rendered below, so this is the identity of what encloses the step,
  // not the step's own.
  const parentIdentity = useRouteAwareIdentityContext();
  useSetAnalyticsScreen(AnalyticsScreen.OCIPersonalData);

  // An error code alone isn't enough: when a later fetch fails but a delivery is still at hand,
  // the cards stay.
  const hasNothingToShow = !delivery && errorCode !== undefined;
  // Covers a missing delivery as well as a running load. The minimum of 500 keeps the skeletons
  // from flashing by when the answer comes quickly.
  const areSkeletonsShown = useLazyFlag(isLoading || !delivery, { minimumOnTime: 500 }, false);
  // `every` is true for an empty list, so this says nothing about whether the delivery has
  // arrived. The button tests `delivery` separately for that reason.
  const isEverybodyComplete = selectedPax.every(
    (passenger) => getPersonalDataState(passenger).isPersonalDataCompleted,
  );

  // Depending on `error` alone keeps the same error from being logged again whenever the step
  // renders.
  useEffect(() => {
    if (error) logError({ functionName: "OCIPersonalData>getDelivery", error });
  }, [error]);

  // Has to stand above the early return, since hooks must run in the same order on every render.
  // When there is nothing to show it receives `false` in place of the button.
  useStickyBottom(
    !hasNothingToShow && (
      <OnlineCheckInBottom
        buttonLabel={t("general:continue")}
        onPress={() =>
          delivery && navigation.navigate(getNextOCIStep({ delivery }), { deliveryId })
        }
        isButtonDisabled={!delivery || !isEverybodyComplete}
        buttonTestID={generateTestID([SCREEN_ID, "continue_button"])}
      />
    ),
  );

  if (hasNothingToShow) {
    return (
      <SomethingWentWrong
        errorCode={errorCode}
        onTryAgain={deliveryQuery.manuallyRefetch}
        isTryingAgain={deliveryQuery.isManuallyRefetching}
      />
    );
  }

  // Joins the enclosing identity's tag and this screen's into one. Without an enclosing identity
  // the first part is empty and the screen's tag stands alone.
  const openForm = (paxId: string) =>
    navigation.navigate(ModalScreen.AddPersonalDataModal, {
      deliveryId,
      paxId,
      identityTag: `${parentIdentity?.identityTag ?? ""}${AnalyticsScreen.OCIPersonalData}`,
    });

  // The number of skeletons is fixed at three, whatever the number of passengers turns out to be.
  // The cards are keyed by passenger id, so each keeps its place when the data changes.
  return (
    <RouteAwareIdentityProvider identityTag={AnalyticsScreen.OCIPersonalData}>
      <OnlineCheckInModalContainer
        title={t("personal_data")}
        subtitle={t("personal_data_title")}
        testID={generateTestID([SCREEN_ID, "personal_data"])}
      >
        <SkeletonBoneAnimationProvider>
          {areSkeletonsShown
            ? [1, 2, 3].map((index) => (
                <PaxInfoCardSkeleton key={index} testIDContext={SCREEN_ID} index={index} />
              ))
            : selectedPax.map((passenger) => (
                <PersonalDataCard
                  key={passenger.id}
                  passenger={passenger}
                  countries={countries}
                  onChange={() => openForm(passenger.id)}
                />
              ))}
        </SkeletonBoneAnimationProvider>
      </OnlineCheckInModalContainer>
    </RouteAwareIdentityProvider>
  );
};
