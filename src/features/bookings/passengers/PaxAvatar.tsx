/*
 * Draws a round badge with the initials of a first and a last name: a ring around a filled disc.
 * Being disabled changes only the colours of the two, as those styles are laid over the usual
 * ones.
 */
import { StyleSheet, View } from "react-native";
import { conceal } from "@/ui/components/accessibility";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface PaxAvatarProps {
  firstName?: string | null;
  lastName?: string | null;
  disabled?: boolean;
}

/**
 * Comes from the fixed palette, while the colour of a disabled avatar comes from the theme.
 */
const { brand5 } = Primitives.color.brand;

/**
 * Half of each size as radius gives circles. The ring's 50 less its two borders of 1 leaves 48, so
 * 4 stay free on either side of the disc of 40. As these sizes are fixed, the initials must not
 * grow with the system's font size.
 */
const createStyles = ({ colors: { content } }: StyleContext) =>
  StyleSheet.create({
    ring: {
      width: 50,
      height: 50,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: 25,
      borderWidth: 1,
      borderColor: brand5,
    },
    disc: {
      width: 40,
      height: 40,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: 20,
      backgroundColor: brand5,
    },
    disabledRing: { borderColor: content.tertiary },
    disabledDisc: { backgroundColor: content.tertiary },
  });

/**
 * Spreading splits the text by code points, so a character made of two UTF-16 units isn't cut in
 * half as `name[0]` would do. " ann" gives "A"; null, an empty name and one of blanks give "",
 * which leaves just the other initial.
 */
const getInitial = (name: string | null | undefined) =>
  ([...(name ?? "").trim()][0] ?? "").toUpperCase();

/** A passenger's initials, which say nothing to those who hear the name anyway. */
export const PaxAvatar = ({ firstName, lastName, disabled = false }: PaxAvatarProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View {...conceal(true)} style={[styles.ring, disabled && styles.disabledRing]}>
      <View style={[styles.disc, disabled && styles.disabledDisc]}>
        <Text
          status="inverted"
          allowFontScaling={false}
          categoryIOS={TextCategoryIOS.SubheadlineBold}
          categoryAndroid={TextCategoryAndroid.TitleMedium}
        >
          {getInitial(firstName) + getInitial(lastName)}
        </Text>
      </View>
    </View>
  );
};
