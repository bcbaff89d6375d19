import { Fragment } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { arrayToNameCase } from "@/common/names";
import { StackScreen, TabScreen } from "@/navigation/routeNames";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { Banner } from "@/ui/components/Banner";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { hasApisCompleted } from "../records/completion";
import { submitApisEntries } from "../submission/submitApisEntries";
import { useIsOpen } from "../useIsOpen";
import { useApisEntry } from "./useApisEntry";

interface EntryScreenProps {
  route: AppRoute<typeof StackScreen.ApisEntry>;
}

/** Everybody on a booking, ticked when their data are complete. */
export const EntryScreen = ({ route }: EntryScreenProps) => {
  const { bookingRef } = route.params;
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createFormPageStyles);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isOpen = useIsOpen();
  const { rows, isSubmitting, hasError } = useApisEntry(bookingRef);
  const isRowComplete = ({ information, passenger }: (typeof rows)[number]) =>
    passenger !== undefined && hasApisCompleted(information, passenger);

  const submit = async () => {
    dispatch(uiSlice.actions.dropFailureNotifications());
    const result = await dispatch(submitApisEntries());
    if (!submitApisEntries.fulfilled.match(result)) return;
    const isAccepted = result.payload;
    const message = isAccepted
      ? t("general:msg_apis_submission_successful")
      : t("general:err_apis_submission_unsuccessful");
    dispatch(uiSlice.actions.queueBannerNotification({ message, isFailure: !isAccepted }));
    if (isAccepted && isOpen.current) {
      navigation.popTo(StackScreen.TabNavigation, { screen: TabScreen.HOME });
    }
  };

  return (
    <Container style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, styles.fields]}>
        <Text>{t("general:msg_apis_75")}</Text>
        <ButtonWithClickLogging
          type="secondary"
          label={t("general:what_is_apis")}
          identityTag="what_is_apis"
          onPress={() => navigation.navigate(StackScreen.ApisWhatIs)}
        />
        <View>
          {rows.map((row, index) => {
            const { paxRef, firstName, lastName } = row.information;
            const isComplete = isRowComplete(row);
            return (
              <Fragment key={paxRef.paxIndex}>
                {index > 0 && <Separator />}
                <ListItemComponent
                  title={arrayToNameCase([firstName, lastName])}
                  endIcon={isComplete ? "Tick2" : undefined}
                  state={isComplete ? t("general:complete") : undefined}
                  index={index + 1}
                  total={rows.length}
                  onPress={() =>
                    navigation.navigate(StackScreen.ApisPassengerDetails, {
                      paxIndex: paxRef.paxIndex,
                      bookingRef,
                    })
                  }
                />
              </Fragment>
            );
          })}
        </View>
        {hasError && (
          <View style={styles.banner}>
            <Banner status="error" description={t("general:apis_submit_error")} />
          </View>
        )}
        <ButtonWithClickLogging
          type="primary"
          label={t("general:submit")}
          identityTag="submit"
          disabled={rows.length === 0 || !rows.every(isRowComplete)}
          isLoading={isSubmitting}
          onPress={submit}
        />
      </ScrollView>
    </Container>
  );
};
