/*
 * Renders the error view in its full and its banner size for each value of the error code enum,
 * followed by a retrying banner, an information panel and a message page. Because the specimens
 * come from the enum, a new code appears in both sizes without a change here. The retry and button
 * handlers share one logging function, so nothing is fetched again.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { AlertInfo } from "@/ui/components/AlertInfo";
import { Button } from "@/ui/components/Button";
import { GeneralMessageModal } from "@/ui/components/GeneralMessageModal";
import { ExclamationMark } from "@/ui/illustrations/ExclamationMark";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { Screen } from "../Screen";
import { Specimen } from "../Specimen";

/**
 * Logs to the console, so a press can be confirmed although it changes nothing on the page.
 */
const press = () => console.info("pressed");

export const ErrorViews = () => {
  const { t } = useTranslation();

  // Error codes serve as keys in both lists without clashing, because each map call yields its own
  // array of siblings. The retrying banner gets neither a code nor a message key, so its text is
  // left to the defaults of SomethingWentWrong. GeneralMessageModal reads its message from a
  // navigation route, so a plain object with just params.message is passed in that shape.
  return (
    <>
      {Object.values(QueryWithExtensionsErrorCode).map((errorCode) => (
        <Specimen key={errorCode} state={`full view, ${errorCode}`}>
          <Screen height={440}>
            <SomethingWentWrong
              errorCode={errorCode}
              errorMessageKey="error_cart"
              onTryAgain={press}
            />
          </Screen>
        </Specimen>
      ))}
      {Object.values(QueryWithExtensionsErrorCode).map((errorCode) => (
        <Specimen key={errorCode} state={`banner, ${errorCode}`}>
          <SomethingWentWrong
            size={ErrorViewSize.Small}
            errorCode={errorCode}
            errorMessageKey="error_saving_passenger_details"
            onTryAgain={press}
          />
        </Specimen>
      ))}
      <Specimen state="banner, trying again">
        <SomethingWentWrong size={ErrorViewSize.Small} onTryAgain={press} isTryingAgain />
      </Specimen>
      <Specimen state="alert info">
        <View style={{ height: 360 }}>
          <AlertInfo
            centerText
            top={<ExclamationMark />}
            title={t("general:empty_flight_search_results_title")}
            subtitle={t("general:empty_flight_search_results_subtitle")}
          >
            <Button label={t("general:empty_flight_search_results_button")} onPress={press} />
          </AlertInfo>
        </View>
      </Specimen>
      <Specimen state="general message">
        <View style={{ height: 320 }}>
          <GeneralMessageModal
            route={{
              params: {
                message: {
                  title: t("general:online_checkin_successful"),
                  messages: [t("general:online_checkin_no_pass_message1")],
                },
              },
            }}
          />
        </View>
      </Specimen>
    </>
  );
};
