import { type ColorValue, StyleSheet, View } from "react-native";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { calculateRepeatingItemLayout } from "@/ui/components/calculateRepeatingItemLayout";
import { Icon } from "@/ui/components/Icon";
import { getTestIDforComponent } from "@/ui/design-system/testIdentifiers";

const PLANE_SIZE = 16;
const SMALLEST_GAP = 6;

const styles = StyleSheet.create({ bar: { flexDirection: "row", alignItems: "flex-end" } });

/** As many planes as fit into the width, from end to end. */
export const PlaneBar = ({
  containerWidth,
  color,
}: {
  containerWidth: number;
  color: ColorValue;
}) => {
  const { count, gap } = calculateRepeatingItemLayout(containerWidth, PLANE_SIZE, SMALLEST_GAP);

  return (
    <View
      style={[styles.bar, { gap }]}
      testID={getTestIDforComponent({
        screenName: ModalScreen.BoardingPasses,
        type: "view",
        testID: "planeBar",
      })}
    >
      {Array.from({ length: count }, (_, index) => (
        <Icon
          key={String(index)}
          name="PlaneFilled"
          size={PLANE_SIZE}
          color={color}
          testID={getTestIDforComponent({
            screenName: StackScreen.OCITravelDocument,
            type: "view",
            testID: `plane_${index}`,
          })}
        />
      ))}
    </View>
  );
};
