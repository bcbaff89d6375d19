/*
 * Shows icons in rows that wrap: a few with differing size and colour, then pressable, disabled,
 * bare and rotating ones, and last the complete sets. Those sets are read from IconName and
 * ArvoIcons, so a name added there appears without a change here.
 */
import { View } from "react-native";
import { GlyphIcon, Icon } from "@/ui/components/Icon";
import { RotatingIcon } from "@/ui/components/Icon/RotatingIcon";
import { ArvoIcons } from "@/ui/design-system/icons/ArvoIcons";
import { IconName } from "@/ui/design-system/icons/IconName";
import { Specimen } from "../Specimen";

/**
 * Without as const, "row" and "wrap" would widen to string and no longer fit the style type of
 * View.
 */
const row = { flexDirection: "row", flexWrap: "wrap", gap: 12, alignItems: "center" } as const;

/**
 * In the complete sets the names double as React keys, so the values within each set have to be
 * unique. Colour is given once through the color prop and once through style.
 */
export const Icons = () => (
  <>
    <Specimen state="sizes and colours">
      <View style={row}>
        <Icon name="Plane" size={16} />
        <Icon name="plane" />
        <Icon name="PlaneFilled" size={32} color="#006BAC" />
        <Icon name="Journey" size={32} style={{ color: "#00934E" }} />
      </View>
    </Specimen>
    <Specimen state="pressable, disabled, bare, turning">
      <View style={row}>
        <Icon name="MinusCircleOutline" accessibilityLabel="Fewer" onPress={() => {}} />
        <Icon name="PlusCircleOutline" accessibilityLabel="More" onPress={() => {}} />
        <Icon name="TrashOutline" accessibilityLabel="Remove" onPress={() => {}} disabled />
        <GlyphIcon name="Luggage" />
        <RotatingIcon name="Refresh" isRotating />
        <RotatingIcon name="Refresh" isRotating={false} />
      </View>
    </Specimen>
    <Specimen state="all glyphs">
      <View style={row}>
        {Object.values(IconName).map((name) => (
          <Icon key={name} name={name} />
        ))}
      </View>
    </Specimen>
    <Specimen state="all vector icons">
      <View style={row}>
        {Object.values(ArvoIcons).map((name) => (
          <Icon key={name} name={name} />
        ))}
      </View>
    </Specimen>
  </>
);
