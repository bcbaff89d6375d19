/*
 * Shows menu rows, items in two sizes and separators. The menu counts its presses and prints the
 * number in its last row, so a press on an enabled row can be seen; the items further down have a
 * handler that does nothing. Both sizes run through the same set of items, so the two can be
 * compared.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Item } from "@/ui/components/Item";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { DottedSeparator, ListSeparator, Separator } from "@/ui/components/Separator";
import { Tag } from "@/ui/components/Tag";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { Specimen } from "../Specimen";

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -Tokens.spacing.gapL },
  panel: { padding: Tokens.spacing.gapL, borderWidth: 1, borderColor: Tokens.border.neutral },
  columns: { flexDirection: "row", gap: Tokens.spacing.gapL },
});

/**
 * The const assertion keeps the keys and icon names as literal types, where they would otherwise
 * widen to string.
 */
const menu = [
  { key: "general:settings", icon: "Gears" },
  { key: "general:title_language", icon: "Globe" },
  { key: "general:msg_checkin_opens_24hr", icon: "InfoOutline" },
] as const;

/**
 * Three rows come from menu and three are written out below it. The latter pass 3, 4 and 5 by
 * hand, so a new entry in menu means raising those numbers as well.
 */
const Menu = () => {
  const { t } = useTranslation();
  const [presses, setPresses] = useState(0);
  // Turns an index counted from zero into a position counted from one: position(3) gives index 4
  // in a total of 3 + 3 = 6.
  const position = (index: number) => ({ index: index + 1, total: menu.length + 3 });
  // The updater form counts from the latest value, so quick presses before the next render are not
  // lost.
  const press = () => setPresses((count) => count + 1);

  return (
    <View style={styles.edgeToEdge} role="menu" aria-label={t("routes:more")}>
      {menu.map(({ key, icon }, index) => (
        <View key={key}>
          <ListItemComponent title={t(key)} icon={icon} onPress={press} {...position(index)} />
          <Separator />
        </View>
      ))}
      <ListItemComponent title={t("general:delete")} disabled onPress={press} {...position(3)} />
      <ListSeparator />
      <ListItemComponent title={t("general:done")} hideEndIcon onPress={press} {...position(4)} />
      <ListSeparator />
      <ListItemComponent
        title={t("general:read_more")}
        icon="Plane"
        endChildren={<Tag label={String(presses)} />}
        onPress={press}
        {...position(5)}
      />
    </View>
  );
};

export const Rows = () => {
  const { t } = useTranslation();
  const label = t("general:read_more");
  const description = t("general:msg_checkin_opens_24hr");
  const press = () => {};

  // The third item has its label repeated 14 times, which shows how a long text shares the row
  // with a label on the right. In the card, the vertical separator's bottom margin of -16 lets it
  // run on into the panel's padding, towards the lower edge.
  return (
    <>
      <Specimen state="menu rows">
        <Menu />
      </Specimen>
      {(["large", "small"] as const).map((size) => (
        <Specimen key={size} state={`items, ${size}: pressable, not pressable, disabled`}>
          <View style={styles.edgeToEdge}>
            <Item size={size} label={label} onPress={press} />
            <Separator />
            <Item
              size={size}
              label={label}
              description={description}
              leftIconName="Plane"
              rightLabel="ZRH"
              rightIconName="ChevronRightOutline"
              onPress={press}
            />
            <Separator />
            <Item size={size} label={`${label} `.repeat(14)} rightLabel="129,99 €" />
            <Separator />
            <Item
              size={size}
              label="PMI"
              description={label}
              textPosition="descriptionUp"
              rightChildren={<Tag label={label} type="success" />}
              onPress={press}
              disabled
            />
            <Separator />
            <Item
              size={size}
              labelChildren={<Text status="success">labelChildren</Text>}
              descriptionChildren={<Text status="ghost">descriptionChildren</Text>}
              leftChildren={<Tag label="left" />}
            />
          </View>
        </Specimen>
      ))}
      <Specimen state="separators: plain, list, dotted">
        <Separator />
        <ListSeparator />
        <DottedSeparator />
      </Specimen>
      <Specimen state="separators that reach a card's edges">
        <View style={styles.panel}>
          <Text spacing="gapM">{label}</Text>
          <Separator card />
          <View style={styles.columns}>
            <Text style={{ paddingVertical: 16 }}>{label}</Text>
            <Separator vertical style={{ marginBottom: -16 }} />
            <Text style={{ paddingVertical: 16 }}>{label}</Text>
          </View>
        </View>
      </Specimen>
    </>
  );
};
