/*
 * Shows three ways of telling that something is loading: an indicator, an overlay on top of
 * content and a skeleton. The states are fixed, so nothing here ever finishes loading.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { LoadingOverlay } from "@/ui/components/LoadingOverlay";
import { SkeletonBone, SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { Text } from "@/ui/components/Text";
import { Screen } from "../Screen";
import { Specimen } from "../Specimen";

export const Loading = () => {
  const { t } = useTranslation();

  // The second indicator's message is translated in two steps, with the word for flights put into
  // the items slot of the sentence. In the skeleton the text bones add up to the height of the
  // square beside them: 24 + 16 + 16 plus two gaps of 8 makes 72.
  return (
    <>
      <Specimen state="indicator, without and with a message">
        <View style={{ height: 140 }}>
          <LoadingIndicator />
          <LoadingIndicator message={t("general:items_loading", { items: t("general:flights") })} />
        </View>
      </Specimen>
      <Specimen state="overlay">
        <LoadingOverlay loading style={{ padding: 24 }}>
          <Text>Zurich – Palma de Mallorca, 14:35</Text>
        </LoadingOverlay>
      </Specimen>
      <Specimen state="skeleton">
        <Screen height={120}>
          <SkeletonBoneAnimationProvider>
            <View style={{ flexDirection: "row", gap: 16 }}>
              <SkeletonBone style={{ width: 72, height: 72 }} />
              <View style={{ flex: 1, gap: 8 }}>
                <SkeletonBone type="small" style={{ height: 24, width: "70%" }} />
                <SkeletonBone type="small" style={{ height: 16 }} />
                <SkeletonBone type="small" style={{ height: 16, width: "40%" }} />
              </View>
            </View>
          </SkeletonBoneAnimationProvider>
        </Screen>
      </Specimen>
    </>
  );
};
