import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { StackScreen } from "@/navigation/routeNames";
import { Text } from "@/ui/components/Text";
import { getTestIDforComponent } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import PassportIcon from "@/ui/illustrations/PassportIcon";
import { PlaneBar } from "./PlaneBar";

const color = Primitives.color.brand.brand62;

const { gapL, gapM } = Tokens.spacing;

const styles = StyleSheet.create({
  footer: { flexDirection: "row", alignItems: "center", gap: gapL, marginTop: gapM },
  planes: { flex: 1, justifyContent: "center" },
  label: { color },
});

/** Tells the kind of the document, as its cover does. */
export const PaxDocumentFooter = ({ label, showIcon }: { label?: string; showIcon: boolean }) => {
  const [barWidth, setBarWidth] = useState(0);

  return (
    <View
      style={styles.footer}
      testID={getTestIDforComponent({
        screenName: StackScreen.OCITravelDocument,
        type: "view",
        testID: "PaxDocumentFooter",
      })}
    >
      <View
        aria-hidden
        style={styles.planes}
        onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      >
        <PlaneBar containerWidth={barWidth} color={color} />
      </View>
      {label && (
        <Text
          categoryIOS={TextCategoryIOS.Caption2Bold}
          categoryAndroid={TextCategoryAndroid.LabelSmall}
          style={styles.label}
        >
          {label.toUpperCase()}
        </Text>
      )}
      {showIcon && <PassportIcon width={16} height={16} fill={color} />}
    </View>
  );
};
