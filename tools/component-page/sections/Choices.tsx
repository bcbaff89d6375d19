/*
 * Draws checkboxes, radios, counters and switches in groups so that their states can be seen and
 * tried side by side. Each checkbox keeps its own ticked state, while the first two radios, the
 * first counter and the switches are controlled by state held in the section itself. The switches
 * share one boolean, so a change to one of them moves the others too.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Checkbox, type CheckboxProps } from "@/ui/components/Checkbox";
import { Counter } from "@/ui/components/Counter";
import { IconSwitch } from "@/ui/components/IconSwitch";
import { Radio } from "@/ui/components/Radio";
import { Switch, SwitchWithTracking } from "@/ui/components/Switch";
import { Specimen } from "../Specimen";

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 24 },
});

/**
 * Gives a controlled Checkbox a state of its own. The checked prop is only the starting value; a
 * later change to it has no effect while the component stays mounted.
 */
const Tickable = ({ checked: initiallyChecked, ...props }: CheckboxProps) => {
  const [checked, setChecked] = useState(initiallyChecked);
  // The spread comes first so that the local checked and onChange win; an onChange passed in by a
  // caller is replaced and never runs.
  return <Checkbox {...props} checked={checked} onChange={setChecked} />;
};

export const Choices = () => {
  const { t } = useTranslation();
  const [selected, setSelected] = useState(0);
  // Starts inside the range, so both directions can be tried at once. The handlers add or take one
  // from the rendered value without clamping, so keeping to 0 and 3 is left to Counter.
  const [count, setCount] = useState(1);
  // Two of the switches show the inverse and flip the reported value back before storing it: with
  // isOn true they show false, a tap reports true, and isOn becomes false.
  const [isOn, setIsOn] = useState(true);
  const label = t("general:one_way");
  const longText = t("general:msg_check_before_submitting");

  return (
    <>
      <Specimen state="checkboxes">
        <Tickable checked={false} label={label} testID="checkbox" />
        <Tickable checked label={`${longText} ${longText}`} />
        <Tickable checked={false} label={label} error={longText} />
        <Tickable checked label={label} disabled />
      </Specimen>
      <Specimen state="radios; the last one is only a mark">
        <View style={styles.row}>
          {[0, 1].map((index) => (
            <Radio
              key={index}
              selected={selected === index}
              onPress={() => setSelected(index)}
              accessibilityRole="radio"
              aria-checked={selected === index}
              accessibilityLabel={`${index + 1}`}
            />
          ))}
          <Radio selected />
        </View>
      </Specimen>
      <Specimen state="counters: 0 to 3, at their limits">
        <View style={styles.row}>
          <Counter
            label={label}
            value={count}
            maximum={3}
            onIncrease={() => setCount(count + 1)}
            onDecrease={() => setCount(count - 1)}
          />
          <Counter
            label={label}
            value={0}
            increaseDisabled
            onIncrease={() => {}}
            onDecrease={() => {}}
          />
        </View>
      </Specimen>
      <Specimen state="switches: drawn, the platform's, with icons; off, disabled">
        <View style={styles.row}>
          <Switch value={isOn} onValueChange={setIsOn} accessibilityLabel={label} testID="drawn" />
          <SwitchWithTracking value={isOn} onValueChange={setIsOn} accessibilityLabel={label} />
          <IconSwitch value={isOn} onChange={setIsOn} testID="icons" />
          <IconSwitch value={isOn} onChange={setIsOn} hideIcons />
        </View>
        <View style={styles.row}>
          <Switch value={!isOn} onValueChange={(value) => setIsOn(!value)} />
          <SwitchWithTracking value={isOn} disabled />
          <IconSwitch value={!isOn} onChange={(value) => setIsOn(!value)} />
          <IconSwitch value={isOn} onChange={setIsOn} disabled />
        </View>
      </Specimen>
    </>
  );
};
