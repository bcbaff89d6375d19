/*
 * Stacks the text half of a row: label, label children, description and description children,
 * leaving out what is absent. The props' size picks the text looks from itemSizes, and their
 * textPosition picks the direction of the stack from createItemStyles.
 */
import { View } from "react-native";
import { ElementID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { getPartTestID } from "../getPartTestID";
import { Text } from "../Text";
import { createItemStyles } from "./createItemStyles";
import type { ItemContentProps } from "./ItemProps";
import { itemSizes } from "./itemSizes";

export const ItemTexts = (props: ItemContentProps) => {
  // textPosition is itself the name of a style, so a new position needs an entry in
  // createItemStyles. "descriptionUp" picks column-reverse there, which shows the description
  // above the label though it is rendered after it.
  const { size = "large", textPosition = "descriptionDown" } = props;
  const styles = useThemeAwareObject(createItemStyles);

  return (
    <View style={[styles.texts, styles[textPosition]]}>
      {props.label ? (
        <Text
          {...itemSizes[size].label}
          numberOfLines={1}
          ellipsizeMode="tail"
          style={styles.line}
          testID={getPartTestID(ElementID.listItem, props, ElementID.mainText)}
        >
          {props.label}
        </Text>
      ) : null}
      {props.labelChildren}
      {props.description ? (
        <Text
          {...itemSizes[size].description}
          style={[styles.line, styles.description]}
          testID={getPartTestID(ElementID.listItem, props, ElementID.subline)}
        >
          {props.description}
        </Text>
      ) : null}
      {props.descriptionChildren ? <View>{props.descriptionChildren}</View> : null}
    </View>
  );
};
