/*
 * Shows the text on entry regulations and, once the button in the sticky bottom is pressed, leads
 * to the success screen. DangerousGoodsScreen comes here only when shouldSkipEntryRegulations is
 * false for the selected passengers.
 */
import { useTranslation } from "react-i18next";
import { StackScreen } from "@/navigation/routeNames";
import { AnalyticsScreen } from "@/services/platform/analytics";
import { Text } from "@/ui/components/Text";
import { tID } from "@/ui/design-system/testIdentifiers";
import { textLooks } from "@/ui/design-system/typography";
import EntryRegulationsIllustration from "@/ui/illustrations/EntryRegulationsIllustration";
import { RouteAwareIdentityProvider } from "@/ui/navigation/RouteAwareIdentityProvider";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useStickyBottom, useStickyBottomAppNavigation } from "@/ui/navigation/stickyBottom";
import { OnlineCheckInBottom } from "../step-frame/OnlineCheckInBottom";
import { OnlineCheckInModalContainer } from "../step-frame/OnlineCheckInModalContainer";

/** The passengers confirm that they may enter the countries of their journey. */
export const EntryRegulationsConfirmationScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.OciEntryRegulations>;
}) => {
  // The success screen needs the same delivery, so the ID is passed on unchanged.
  const { deliveryId } = route.params;
  const { t } = useTranslation("oci", { keyPrefix: "entry_regulations" });
  const navigation = useStickyBottomAppNavigation();

  // The press only navigates: nothing is stored or sent from here, so the confirmation leaves no
  // trace in the delivery.
  useStickyBottom(
    <OnlineCheckInBottom
      hint={t("button.hint")}
      buttonLabel={t("button.confirm")}
      onPress={() => navigation.navigate(StackScreen.OnlineCheckInSuccessScreen, { deliveryId })}
    />,
  );

  // Both paragraphs stand in one Text, parted by an empty line, so they form a single block for
  // layout and for screen readers.
  return (
    <RouteAwareIdentityProvider identityTag={AnalyticsScreen.OCIEntryRegulations}>
      <OnlineCheckInModalContainer
        header={<EntryRegulationsIllustration testID={tID("EntryRegulationsSVG")} />}
        title={t("title")}
        isBottomBorderVisibilityDynamic={false}
      >
        <Text {...textLooks.body}>
          {`${t("confirmation_text")}\n\n${t("acknowledge_fine_text")}`}
        </Text>
      </OnlineCheckInModalContainer>
    </RouteAwareIdentityProvider>
  );
};
