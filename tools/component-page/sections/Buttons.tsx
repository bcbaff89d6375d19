/*
 * Shows the app's button in its variants, to be compared by eye: by type with icons, disabled and
 * loading, then by size, then tinted and with labels too long for their space. The first two
 * groups come from the lists below, so a type or size added there gets a specimen. The labels are
 * translated and follow the page's language.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button, type ButtonSize, type ButtonType } from "@/ui/components/Button";
import { Specimen } from "../Specimen";

/**
 * The annotation rejects a type that Button doesn't know, but doesn't notice one missing from the
 * list.
 */
const types: ButtonType[] = ["primary", "secondary", "ghost"];
const sizes: ButtonSize[] = ["regular", "small", "xs"];
/**
 * Without "as const", "row" would widen to string and no longer fit the type of a View's style.
 */
const row = { flexDirection: "row", flexWrap: "wrap", gap: 12, alignItems: "center" } as const;
const press = () => {};

export const Buttons = () => {
  const { t } = useTranslation();
  const label = t("general:read_more");

  return (
    <>
      {types.map((type) => (
        <Specimen key={type} state={type}>
          <Button type={type} label={t("general:done")} onPress={press} />
          <View style={row}>
            <Button type={type} label={label} leftIcon="CalendarV2" onPress={press} />
            <Button type={type} label={label} rightIcon="ArrowRightOutline" onPress={press} />
          </View>
          <View style={row}>
            <Button type={type} label={label} disabled />
            <Button type={type} label={label} isLoading />
          </View>
        </Specimen>
      ))}
      {sizes.map((size) => (
        <Specimen key={size} state={size}>
          <View style={row}>
            <Button size={size} type="primary" label={label} onPress={press} />
            <Button size={size} label={label} leftIcon="PlusOutline" onPress={press} />
            <Button size={size} label={label} bold={false} onPress={press} />
          </View>
        </Specimen>
      ))}
      <Specimen state="tinted">
        <Button type="ghost" label={label} tintColor="#006BAC" leftIcon="Edit" onPress={press} />
      </Specimen>
      <Specimen state="too long: truncated, and not">
        <Button
          truncateText
          label={t("general:msg_checkin_opens_24hr")}
          rightIcon="Plane"
          onPress={press}
        />
        <Button truncateText label={`${label} `.repeat(9)} rightIcon="Plane" onPress={press} />
        <Button label={`${label} `.repeat(9)} rightIcon="Plane" onPress={press} />
      </Specimen>
    </>
  );
};
