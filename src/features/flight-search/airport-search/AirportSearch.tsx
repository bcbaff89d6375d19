/*
 * Lets the passenger find an airport by typing, or pick one from a short list shown before
 * anything is typed. The airports of the route, or those given in their place, pass with the typed
 * text and the ids of nearby airports through useOfferedAirports, which decides what the list
 * shows. At the origin a switch above the list supplies those nearby ids. A chosen airport goes to
 * the caller, which stores it and moves on, and is then logged along with the way it was found.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { sanitizeString } from "@/common/texts";
import type { Airport } from "@/services/backend/master-data/records";
import { SearchBox } from "@/ui/components/SearchBox";
import { Separator } from "@/ui/components/Separator";
import { SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { Spacer } from "@/ui/components/Spacer";
import { useLazyFlag } from "@/ui/components/useLazyFlag";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { useRouteAirports } from "../airports/useRouteAirports";
import { AirportList } from "./AirportList";
import { GeoLocationToggle } from "./GeoLocationToggle";
import { useAirportSearchLog } from "./useAirportSearchLog";
import { useOfferedAirports } from "./useOfferedAirports";

interface AirportSearchProps {
  onSelect: (airport: Airport) => void;
  isDestination?: boolean;
  /** Offered in place of the airports of the route. */
  airports?: Airport[];
}

/**
 * In milliseconds. It keeps the placeholders from flashing up when the airports arrive quickly.
 */
const MINIMUM_SKELETON_TIME = { minimumOnTime: 500 };

/**
 * What differs between the two ends of the journey, so the component has a single lookup in place
 * of a condition for each text and icon.
 */
const sides = {
  origin: {
    originOrDestination: "ORIGIN",
    placeholder: "general:from_where",
    icon: "PlaneStartingFilled",
    testID: "departure",
    errorMessageKey: "error_departure_airports",
  },
  destination: {
    originOrDestination: "DESTINATION",
    placeholder: "general:to_where",
    icon: "PlaneLandingOutline",
    testID: "destination",
    errorMessageKey: "error_arrival_airports",
  },
} as const;

const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.primary },
    searchBox: { marginHorizontal: spacing.gapL, marginVertical: spacing.gapM },
  });

/** Finds the airport at one end of the journey among those that are served. */
export const AirportSearch = ({
  onSelect,
  isDestination = false,
  airports,
}: AirportSearchProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const [typedText, setTypedText] = useState("");
  // Filled by the switch, which is drawn for the origin only; for a destination it stays empty.
  const [nearbyIds, setNearbyIds] = useState<string[]>([]);
  // The box keeps the text as typed, and the search uses this cleaned form. Two spaces become ""
  // and count as no search, and "hambu " looks for "hambu".
  const searchText = sanitizeString(typedText).trim();
  // What is left in side is the placeholder, the icon and the test id of the box.
  const { originOrDestination, errorMessageKey, ...side } =
    sides[isDestination ? "destination" : "origin"];

  // Hooks can't be called conditionally, so this one is called even when airports are given; its
  // loading and error state still counts then.
  const route = useRouteAirports({ originOrDestination });
  // An empty array given by the caller is kept, since only undefined or null falls back to the
  // route.
  const shownAirports = airports ?? route.data;
  const isLoading = useLazyFlag(route.isLoading, MINIMUM_SKELETON_TIME);
  const { offeredAirports, isPreselection } = useOfferedAirports({
    airports: shownAirports,
    searchText,
    isDestination,
    nearbyIds,
  });
  const hasNearbyAirports = nearbyIds.length > 0;
  const logChoice = useAirportSearchLog({
    isDestination,
    searchText,
    isPreselection,
    hasNearbyAirports,
  });

  // A retry by hand counts as a failure until it ends, so the error view stays in place and can
  // show that it is trying again.
  const failure = (route.error || route.isManuallyRefetching) && {
    errorCode: route.errorCode,
    errorMessageKey,
    onTryAgain: route.manuallyRefetch,
    isTryingAgain: route.isManuallyRefetching,
  };
  // The error takes the whole screen only when there is nothing to choose from. With airports at
  // hand it shrinks to a small notice above the list, and the search goes on.
  if (failure && shownAirports.length === 0) return <SomethingWentWrong {...failure} />;

  return (
    <SkeletonBoneAnimationProvider>
      <SafeAreaView edges={["left", "right"]} style={styles.screen}>
        <SearchBox
          autoFocus
          value={typedText}
          onChangeText={setTypedText}
          placeholder={t(side.placeholder)}
          leftIcon={side.icon}
          containerStyle={styles.searchBox}
          testID={side.testID}
        />
        <Separator />
        {!isDestination && <GeoLocationToggle onRetrieval={setNearbyIds} />}
        {failure && (
          <>
            <Spacer />
            <SomethingWentWrong {...failure} size={ErrorViewSize.Small} />
          </>
        )}
        <AirportList
          airports={offeredAirports}
          searchText={searchText}
          isLoading={isLoading}
          title={getTitle({
            // What is still loading will most likely be a few airports.
            isPreselection: isPreselection || (isLoading && !searchText),
            isDestination,
            hasNearbyAirports,
          })}
          onSelect={(airport) => {
            // The caller comes first, so storing the airport and moving on don't wait for the log.
            onSelect(airport);
            logChoice(airport);
          }}
        />
      </SafeAreaView>
    </SkeletonBoneAnimationProvider>
  );
};

/**
 * Searching beats everything else, then the destination, then nearby airports. For an origin with
 * no text typed and three nearby ids, the title is "general:nearby_airports"; once the list is no
 * longer a preselection, it is "general:search_results".
 */
const getTitle = ({
  isPreselection,
  isDestination,
  hasNearbyAirports,
}: Record<"isPreselection" | "isDestination" | "hasNearbyAirports", boolean>) => {
  if (!isPreselection) return "general:search_results";
  if (isDestination) return "general:top_destinations";
  return hasNearbyAirports ? "general:nearby_airports" : "general:german_airports";
};
