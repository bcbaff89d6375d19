/*
 * Draws the list's footer: the version on the left and a row of icons on the right, each of which
 * opens one of the airline's profiles. The icons come from a fixed table, while their addresses
 * come from useLinks and so follow language and configuration. A press goes through
 * openOutsidePage, which asks before the app is left.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/ui/components/Icon";
import { IconName } from "@/ui/design-system/icons/IconName";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { openOutsidePage } from "../links/openOutsidePage";
import { useLinks } from "../links/useLinks";
import { Version } from "../version/Version";

/**
 * The order here is the order on the screen. The const assertion keeps the literal names, so a
 * link that is no key of Link or an icon missing from IconName fails to compile.
 */
const profiles = [
  { link: "facebook", icon: "Facebook", size: 36 },
  { link: "x", icon: "SocialsX", size: 29 },
  { link: "instagram", icon: "Instagram", size: 36 },
  { link: "youtube", icon: "Youtube", size: 36 },
] as const;

const createStyles = ({ colors: { content }, spacing }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      paddingVertical: spacing.gapM,
      paddingHorizontal: spacing.gapL,
      backgroundColor: content.inversePrimary,
    },
    version: { width: "33%" },
    profiles: { flexDirection: "row", alignItems: "center", gap: 6 },
  });

/** The version, and the airline's profiles on the social networks. */
export const SocialLinks = () => {
  const { t } = useTranslation();
  const links = useLinks();
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={styles.row}>
      <Version style={styles.version} />
      <View style={styles.profiles}>
        {profiles.map(({ link, icon, size }) => {
          // The icon has no visible text, so this label is what a screen reader has to go by.
          const label = t("general:social_link_to", { name: IconName[icon] });
          return (
            <Icon
              key={link}
              name={icon}
              size={size}
              accessibilityRole="link"
              accessibilityLabel={label}
              accessibilityHint={label}
              onPress={() => openOutsidePage(links[link])}
            />
          );
        })}
      </View>
    </View>
  );
};
