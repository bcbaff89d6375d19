/*
 * Lists the texts about missing acceptance criteria that come with the route, and leads on to the
 * step that the route names. It decides nothing about the order of steps itself; whoever opens it
 * has already chosen the texts and the next route.
 */
import { StyleSheet } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import type { StackScreen } from "@/navigation/routeNames";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import DocumentInsurance from "@/ui/illustrations/DocumentInsurance";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useStickyBottomAppNavigation } from "@/ui/navigation/stickyBottom";
import { AlertInfoModal } from "../result/AlertInfoModal";
import { OnlineCheckInBottom } from "../step-frame/OnlineCheckInBottom";
import { OnlineCheckInModalContainer } from "../step-frame/OnlineCheckInModalContainer";

/**
 * Lets short content take up the spare height, while longer content can still grow beyond it.
 */
const styles = StyleSheet.create({ fill: { flexGrow: 1 } });

/** Tells before the first step what passengers should have at hand. */
export const NonSchengenEntryScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.NonSchengenEntryScreen>;
}) => {
  // nextRoute differs from case to case: a single passenger whom the app could select goes on to
  // the personal data, while two passengers, or one whose selection failed, go on to the passenger
  // selection. Only deliveryId is handed over to that route.
  const { deliveryId, missingAcceptanceCriteriaTexts, nextRoute } = route.params;
  const { t } = useCmsTranslation();
  const navigation = useStickyBottomAppNavigation();

  return (
    <OnlineCheckInModalContainer contentContainerStyle={styles.fill}>
      <AlertInfoModal
        top={<DocumentInsurance />}
        title={t("entryScreen/headline")}
        subtitle={t("entryScreen/subline")}
        hintMessages={missingAcceptanceCriteriaTexts.map((message) => ({ message }))}
        hintMessageTextCategoryIOS={TextCategoryIOS.BodyRegular}
        hintMessageTextCategoryAndroid={TextCategoryAndroid.BodyLarge}
        headerShown
        stickyBottomAnimationType="none"
        stickyBottom={
          <OnlineCheckInBottom
            buttonLabel={t("buttons/continue")}
            onPress={() => navigation.navigate(nextRoute, { deliveryId })}
            buttonTestID={generateTestID(["OCI_NonSchengenEntryScreen", "continue_button"])}
          />
        }
      />
    </OnlineCheckInModalContainer>
  );
};
