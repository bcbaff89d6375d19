/*
 * Shows the list of dangerous goods and takes the passengers' confirmation through a button in the
 * sticky bottom. A press leads to the entry regulations or, where the travel documents make these
 * unnecessary, straight to the success screen. The delivery ID from the route is handed on to
 * either screen. A link below the list opens a page with more details and leaves the step where it
 * is.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { StackScreen } from "@/navigation/routeNames";
import { AnalyticsScreen } from "@/services/platform/analytics";
import { Text } from "@/ui/components/Text";
import { TextLink } from "@/ui/components/TextLink";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import DangerousGoodsIllustration from "@/ui/illustrations/DangerousGoodsIllustration";
import { RouteAwareIdentityProvider } from "@/ui/navigation/RouteAwareIdentityProvider";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useStickyBottom, useStickyBottomAppNavigation } from "@/ui/navigation/stickyBottom";
import { useDelivery } from "../delivery/useDelivery";
import { shouldSkipEntryRegulations } from "../flow/stepOrder";
import { OnlineCheckInBottom } from "../step-frame/OnlineCheckInBottom";
import { OnlineCheckInModalContainer } from "../step-frame/OnlineCheckInModalContainer";
import { DangerousGoodsList } from "./DangerousGoodsList";
import { useHazardousGoodsPage } from "./useHazardousGoodsPage";

const { gapS, gapXxl } = Tokens.spacing;

/**
 * The gap of 32 separates the sections of DangerousGoodsList as well as the confirmation, because
 * that list returns its sections without a wrapper.
 */
const styles = StyleSheet.create({
  sections: { gap: 32, marginTop: gapXxl },
  confirmation: { gap: gapS },
});

/**
 * DangerousGoodsList builds its test IDs from the same first part, with second parts that begin
 * with "section_"; parts used here must differ from those.
 */
const createTestID = (part: string) => generateTestID(["dangerous_goods", part]);

/** The passengers confirm that they carry nothing dangerous. */
export const DangerousGoodsScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.DangerousGoods>;
}) => {
  const { deliveryId } = route.params;
  const { t } = useTranslation("oci", { keyPrefix: "dangerous_and_prohibited_goods" });
  const navigation = useStickyBottomAppNavigation();
  // Asks for no fetch of its own. Only the selected passengers matter for the next step, so a
  // passport of somebody who stays behind doesn't skip the entry regulations.
  const { selectedPax } = useDelivery({ deliveryId, shouldFetchData: false });
  const openHazardousGoodsPage = useHazardousGoodsPage();

  // The target is chosen at the press. One selected passenger with a travel document, or with one
  // reported missing, is enough to go to the success screen, even if the others have none. With
  // nobody selected the check is false, and the entry regulations follow.
  useStickyBottom(
    <OnlineCheckInBottom
      hint={t("bottom_section_text")}
      buttonLabel={t("bottom_section_button_label")}
      onPress={() =>
        navigation.navigate(
          shouldSkipEntryRegulations(selectedPax)
            ? StackScreen.OnlineCheckInSuccessScreen
            : StackScreen.OciEntryRegulations,
          { deliveryId },
        )
      }
    />,
  );

  return (
    <RouteAwareIdentityProvider identityTag={AnalyticsScreen.OCIDangerousGoods}>
      <OnlineCheckInModalContainer
        header={<DangerousGoodsIllustration />}
        title={t("title")}
        isBottomBorderVisibilityDynamic={false}
        testID="dangerous_goods_info"
      >
        <Text {...textLooks.body} testID={createTestID("info_text")}>
          {t("info_text")}
        </Text>
        <View style={styles.sections}>
          <DangerousGoodsList />
          <View style={styles.confirmation}>
            <Text {...textLooks.body} testID={createTestID("confirmation_text")}>
              {t("confirmation_text")}
            </Text>
            <TextLink
              label={t("hazardous_goods")}
              onPress={openHazardousGoodsPage}
              testID={createTestID("hazardous_goods_link")}
              identityTag="hazardous_goods"
            />
          </View>
        </View>
      </OnlineCheckInModalContainer>
    </RouteAwareIdentityProvider>
  );
};
