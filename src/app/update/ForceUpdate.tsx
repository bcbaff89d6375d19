/*
 * Covers the app with the demand to update and a single button, which logs the press and calls
 * updateApp. The text below the headline depends on how the app gets its updates: by loading anew,
 * or from the store of iOS or Android. It holds no state and takes no props, so whoever draws it
 * decides when it is shown.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { ButtonName } from "@/services/platform/analytics";
import { selectByPlatform, updatesByLoadingAnew } from "@/services/platform/platform";
import { AlertInfo } from "@/ui/components/AlertInfo";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { ElementID, generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { ForceUpdateIllustration } from "@/ui/illustrations/ForceUpdateIllustration";
import { updateApp } from "./updateApp";

/**
 * Fills its parent and lies above its siblings by the high zIndex. The insets are padding rather
 * than an offset, so the background reaches the screen's edges while the content keeps clear of
 * them.
 */
const createStyles = ({ colors, spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    screen: {
      ...StyleSheet.absoluteFill,
      zIndex: 99999,
      justifyContent: "center",
      paddingTop: safeAreaInsets.top,
      paddingBottom: safeAreaInsets.bottom,
      paddingHorizontal: spacing.gapL,
      backgroundColor: colors.background.primary,
    },
    button: { alignSelf: "stretch" },
  });

/** There is no way past this screen but a newer version. */
export const ForceUpdate = () => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Translated it is the button's label; as identityTag the bare key is used, which stays the same
  // in every language.
  const cta = "translationBundle:forceUpdateModal:cta";

  // The platform's text is chosen only if the app doesn't update by loading anew; on iOS that is
  // the key ending in iosText.
  return (
    <View style={styles.screen}>
      <AlertInfo
        centerText
        top={<ForceUpdateIllustration />}
        title={t("translationBundle:forceUpdateModal:headline")}
        subtitle={t(
          updatesByLoadingAnew
            ? "general:app_force_update"
            : selectByPlatform({
                ios: "translationBundle:forceUpdateModal:iosText",
                android: "translationBundle:forceUpdateModal:androidText",
              }),
        )}
        testIDContext={TestIDContext.flightSearchResults}
      >
        <ButtonWithClickLogging
          type="primary"
          name={ButtonName.FORCE_UPDATE}
          label={t(cta)}
          style={styles.button}
          testID={generateTestID(["force_update", ElementID.cta])}
          identityTag={cta}
          onPress={updateApp}
        />
      </AlertInfo>
    </View>
  );
};
