/*
 * Decides by the remote configuration whether a plane type deserves a teaser, and renders a
 * labelled row with a picture and a button, or nothing at all. The button opens the modal page and
 * hands it the whole content as route parameters, which that page merely displays.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { URL_IMAGE } from "@/common/constants";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import { builtInPictures } from "@/images/builtInPictures";
import { ModalScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { DecorativePicture } from "@/ui/components/DecorativePicture";
import { Icon } from "@/ui/components/Icon";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { WHITE } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { NewPlaneModalParams } from "./NewPlaneModalParams";

/**
 * The fixed row height gives the picture's 100% something to refer to, and name and picture share
 * the width equally. A radius of half the side length makes the disc a circle.
 */
const createStyles = ({ colors: { content } }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row", alignItems: "center", height: 80 },
    name: { flex: 1, flexDirection: "row", alignItems: "center", gap: 6 },
    text: { flexShrink: 1 },
    disc: {
      width: 24,
      height: 24,
      borderRadius: 12,
      alignItems: "center",
      justifyContent: "center",
      backgroundColor: content.positive,
    },
    picture: { flex: 1, height: "100%" },
  });

/**
 * These names become part of the picture addresses below, so they must match the file names on the
 * image server.
 */
const cabins = ["economy", "premium", "business"];

/**
 * Texts are keys without their namespace, which the page adds. The images come in pairs, front
 * before side, in the order of the cabins: three cabins give six pictures, beginning with economy
 * front, economy side and premium front.
 */
const newPlaneA330: NewPlaneModalParams = {
  headline: "new_plane_headline_A330",
  subHeadline: "new_plane_subHeadline_A330",
  preInfo: "new_plane_pre_info_A330",
  infos: [
    "new_plane_info1_A330",
    "new_plane_info2_A330",
    "new_plane_info3_A330",
    "new_plane_info4_A330",
    "new_plane_info5_A330",
  ],
  button: "new_plane_modal_button_A330",
  images: cabins.flatMap((cabin) => [
    `${URL_IMAGE}cabin-${cabin}-front.jpg`,
    `${URL_IMAGE}cabin-${cabin}-side.jpg`,
  ]),
};

/** Shown for flights with the airline's newest aircraft, which leads to a page about it. */
export const PlaneTeaser = ({ planeType }: { planeType?: string | null }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { navigate } = useAppNavigation();
  // The result isn't used; the call lets the teaser render again when the configuration changes,
  // since getConfigValue below is a plain read. It must stay above the early return, because React
  // needs the same hooks in each render.
  useRemoteConfigVersion();
  // A missing or empty plane type ends here, before the configuration is read.
  if (!planeType || !getConfigValue(ConfigValues.AIRCRAFT_TYPES_A330).includes(planeType)) {
    return null;
  }

  return (
    <>
      <Spacer />
      <Separator card />
      <View style={styles.row}>
        <View style={styles.name}>
          <View style={styles.disc}>
            <Icon name="Tick2" size={16} color={WHITE} />
          </View>
          <Text {...textLooks.detail} style={styles.text}>
            {t("general:aircraft_label_A330")}
          </Text>
        </View>
        <DecorativePicture
          source={builtInPictures["330-neo-green"]}
          contentFit="contain"
          style={styles.picture}
        />
      </View>
      <ButtonWithClickLogging
        type="secondary"
        name={ButtonName.NEW_PLANE}
        label={t("general:new_plane")}
        identityTag="new_plane"
        onPress={() => navigate(ModalScreen.NewPlane, newPlaneA330)}
      />
    </>
  );
};
