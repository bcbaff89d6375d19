/*
 * Offers a switch for finding airports around the passenger and passes their ids to the caller.
 * The switch asks for permission and position through useGeoLocation, a position enables the
 * query, and its result is reported by an effect. What is drawn follows from that state: a banner
 * when nothing is near, an error with a retry, nothing once permission is given, and otherwise the
 * row with the switch.
 */
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { masterdataHooks } from "@/services/backend/master-data/masterdataApi";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { useRecordedFailure } from "@/services/backend/queries/useRecordedFailure";
import { AnalyticsAction, AnalyticsEvent } from "@/services/platform/analytics";
import { Banner } from "@/ui/components/Banner";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { PlatformSwitch } from "@/ui/components/Switch";
import { Text } from "@/ui/components/Text";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { NEARBY_AMOUNT, NEARBY_RADIUS } from "../constants";
import { useGeoLocation } from "./useGeoLocation";

const { gapL, gapM, gapXs } = Tokens.spacing;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: gapL,
    paddingHorizontal: gapL,
    paddingVertical: gapM,
  },
  texts: { flex: 1, gap: gapXs },
});

/**
 * Ids are optional in the answer, and entries without one are dropped: "FRA" and an airport with
 * no id give a list with just "FRA".
 */
const selectIds = (airports: { id?: string }[]) => airports.flatMap(({ id }) => (id ? [id] : []));

/** Offers to look for the airports around the passenger, and reports their ids. */
export const GeoLocationToggle = ({ onRetrieval }: { onRetrieval: (ids: string[]) => void }) => {
  const { t } = useTranslation();
  const { log } = useAnalyticsScreenContext();
  const { permission, geoLocation, uiToggle, setUiToggle, request } = useGeoLocation();
  // The query rests until there is both a permission and a position, as "" stands for a position
  // not known yet.
  const {
    data: nearbyIds,
    error,
    errorCode,
    isManuallyRefetching,
    manuallyRefetch,
  } = useQueryWithExtensions(
    masterdataHooks,
    "getAirports",
    { queries: { geoLocation, geoLocationRadius: NEARBY_RADIUS, limit: NEARBY_AMOUNT } },
    { enabled: permission && geoLocation !== "", select: selectIds },
  );
  useRecordedFailure("requestLocation>getAirports[nearby]", error, {});
  // Those known before stay while another position is looked up, and when that fails.
  useEffect(() => {
    // Undefined means no answer yet and isn't reported. An empty list is, so the caller learns
    // that nothing is near and can show its usual airports.
    if (nearbyIds) onRetrieval(nearbyIds);
  }, [nearbyIds, onRetrieval]);

  // Comes before the error, so a known empty result keeps its banner even when a later lookup
  // fails.
  if (permission && nearbyIds?.length === 0) {
    return (
      <>
        <Spacer />
        <Banner description={t("general:nearby_airports_empty", { radius: NEARBY_RADIUS })} />
      </>
    );
  }
  // The retry state is included because the error may be gone while a retry runs, and the view
  // would then vanish under the finger.
  if (error || isManuallyRefetching) {
    return (
      <>
        <Spacer />
        <SomethingWentWrong
          size={ErrorViewSize.Small}
          errorCode={errorCode}
          errorMessageKey="error_nearby_airports"
          isTryingAgain={isManuallyRefetching}
          onTryAgain={() => {
            // Either step may have failed or gone stale, so the position is read again and the
            // airports are asked for again. Neither waits for the other.
            void request();
            void manuallyRefetch();
          }}
        />
      </>
    );
  }
  // With permission the switch has no further use: the nearby airports show in the caller's list.
  if (permission) return null;

  // Both texts serve twice, as visible text and as label and hint, so the text block and the
  // switch are read out alike.
  const heading = t("general:geolocation_header");
  const description = t("general:geolocation_text");
  return (
    <>
      <View style={styles.row}>
        <View
          accessible
          accessibilityLabel={heading}
          accessibilityHint={description}
          style={styles.texts}
        >
          <Text {...textLooks.heading}>{heading}</Text>
          <Text status="secondary">{description}</Text>
        </View>
        <PlatformSwitch
          value={uiToggle}
          accessibilityLabel={heading}
          accessibilityHint={description}
          onValueChange={() => {
            // The switch moves at once, before the permission is answered. When the permission is
            // refused or no position is found, it goes back to off through the state of the hook.
            setUiToggle(!uiToggle);
            void request();
            log({
              event: AnalyticsEvent.Modal,
              category: "gps_feature",
              action: AnalyticsAction.Tap,
            });
          }}
        />
      </View>
      <Separator />
    </>
  );
};
