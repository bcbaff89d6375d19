/*
 * Draws the right label of a list row and, after it, the icon or control. Both holders are there
 * even when empty, so their test identifiers can be found in each row.
 */
import { View } from "react-native";
import { ElementID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { getPartTestID } from "../getPartTestID";
import { Icon } from "../Icon";
import { Text } from "../Text";
import { createItemStyles } from "./createItemStyles";
import type { ItemContentProps } from "./ItemProps";
import { itemSizes } from "./itemSizes";

/** Stands at the end of every row, with or without content. */
export const ItemRightSlot = (props: ItemContentProps) => {
  // `Item` hands on its props without filling in the size, so the default is set again here. It
  // has to match the one there, or the left and right icons of a row would follow different sizes.
  const { size = "large", rightLabel, rightIconName, rightChildren } = props;
  const styles = useThemeAwareObject(createItemStyles);

  return (
    <View style={styles.right}>
      <Text
        categoryIOS={TextCategoryIOS.SubheadlineBold}
        categoryAndroid={TextCategoryAndroid.LabelLarge}
        style={styles.rightLabel}
        testID={getPartTestID(ElementID.listItem, props, ElementID.rightText)}
      >
        {rightLabel}
      </Text>
      <View testID={getPartTestID(ElementID.listItem, props, ElementID.rightIcon)}>
        {rightIconName && <Icon name={rightIconName} size={itemSizes[size].rightIcon} />}
        {rightChildren}
      </View>
    </View>
  );
};
