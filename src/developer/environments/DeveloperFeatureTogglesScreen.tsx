/*
 * Draws one switch row for each key of the toggle table, so a new entry appears here by itself.
 */
import { FlatList } from "react-native";
import { FEATURE_TOGGLES, type FeatureToggleKey } from "@/config/featureToggles";
import { FeatureToggle } from "./FeatureToggle";

export const DeveloperFeatureTogglesScreen = () => (
  <FlatList
    data={Object.keys(FEATURE_TOGGLES) as FeatureToggleKey[]}
    keyExtractor={String}
    renderItem={({ item }) => <FeatureToggle toggleKey={item} />}
  />
);
