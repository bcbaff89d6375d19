/*
 * Draws a list row as one pressable surface around an optional left slot, the texts and the right
 * slot. The props are first checked for combinations that can't be drawn and then split: handlers
 * and style are used here, the content goes whole to `ItemTexts` and `ItemRightSlot`, and what
 * remains without the content props goes to the surface. The test identifiers of the row and its
 * left slot are made from the full props.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import { ElementID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { getPartTestID } from "../getPartTestID";
import { Icon } from "../Icon";
import { PressableSurface } from "../PressableSurface";
import { usePressOnce } from "../usePressOnce";
import { createItemStyles } from "./createItemStyles";
import type { ItemProps } from "./ItemProps";
import { ItemRightSlot } from "./ItemRightSlot";
import { ItemTexts } from "./ItemTexts";
import { itemSizes } from "./itemSizes";

/** Reports a screen that asks for a row which can't be drawn. */
const assertItemIsSound = (props: ItemProps) => {
  const { label, labelChildren, description, descriptionChildren } = props;
  // Empty strings count as missing, so a row whose only text is an empty label throws.
  if (!label && !labelChildren && !description && !descriptionChildren) {
    throw new Error("Item must have at least a label or a description");
  }
  if (props.rightChildren && props.rightIconName) {
    throw new Error("Item must have either rightChildren or rightIconName, not both");
  }
  if (props.leftChildren && props.leftIconName) {
    throw new Error("Item must have either leftChildren or leftIconName, not both");
  }
};

/** The standard row of a list: up to two texts between a left and a right slot. */
export const Item = (props: ItemProps) => {
  assertItemIsSound(props);

  const { pressable = true, onPress, onLongPress, disabled, style, ...content } = props;
  // The names with an underscore are taken out only to keep them from the surface; `content` still
  // holds them for the two parts below.
  const {
    label,
    labelChildren: _labelChildren,
    description: _description,
    descriptionChildren: _descriptionChildren,
    leftIconName,
    leftChildren,
    rightLabel: _rightLabel,
    rightIconName: _rightIconName,
    rightChildren,
    index: _index,
    size = "large",
    textPosition: _textPosition,
    testIDContext: _testIDContext,
    ...surfaceProps
  } = content;
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createItemStyles);
  // Called on each render, as a hook must be, though the result is used only without
  // `rightChildren`. Such a row may open a screen, which a quick second press could open twice; a
  // row with a control has to let both presses through.
  const pressOnce = usePressOnce(onPress);

  // A row with just `onLongPress` has an action but not the button role. With `pressable` false it
  // has neither, whatever handlers are given.
  return (
    <PressableSurface
      {...surfaceProps}
      hasAction={pressable && Boolean(onPress || onLongPress)}
      disabled={disabled}
      onPress={rightChildren ? onPress : pressOnce}
      onLongPress={onLongPress}
      style={(state) => [
        styles.row,
        styles[size],
        state.pressed && styles.pressed,
        typeof style === "function" ? style(state) : style,
      ]}
      accessible={false}
      // The browser would read the label in place of all the texts of the row.
      accessibilityLabel={isBrowser ? undefined : label}
      accessibilityHint={label && t("accessibility:list.item_hint", { item: label })}
      accessibilityRole={pressable && onPress ? "button" : undefined}
      testID={getPartTestID(ElementID.listItem, props)}
    >
      {(leftIconName || leftChildren) && (
        <View testID={getPartTestID(ElementID.listItem, props, ElementID.leftIcon)}>
          {leftIconName && <Icon name={leftIconName} size={itemSizes[size].leftIcon} />}
          {leftChildren}
        </View>
      )}
      <ItemTexts {...content} />
      <ItemRightSlot {...content} />
    </PressableSurface>
  );
};
