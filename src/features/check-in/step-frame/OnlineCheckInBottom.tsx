import { StyleSheet, View } from "react-native";
import { Button, type ButtonProps } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface OnlineCheckInBottomProps {
  hint?: string;
  /** The button takes no second press while the returned promise is open. */
  onPress: ButtonProps["onPress"];
  buttonLabel: string;
  isButtonDisabled?: boolean;
  isLoading?: boolean;
  buttonTestID?: string;
  identityTag?: string;
  trackingData?: object;
}

const styles = StyleSheet.create({ column: { gap: Tokens.spacing.gapXxl } });

/** What a check-in step puts into the area at the bottom: the one button that leads on. */
export const OnlineCheckInBottom = ({
  hint,
  onPress,
  buttonLabel,
  isButtonDisabled = false,
  isLoading = false,
  buttonTestID,
  identityTag,
  trackingData,
}: OnlineCheckInBottomProps) => (
  <View style={styles.column}>
    {hint && (
      <Text
        categoryIOS={TextCategoryIOS.CalloutRegular}
        categoryAndroid={TextCategoryAndroid.BodyLarge}
      >
        {hint}
      </Text>
    )}
    <Button
      type="primary"
      label={buttonLabel}
      onPress={onPress}
      disabled={isButtonDisabled}
      isLoading={isLoading}
      testID={buttonTestID}
      identityTag={identityTag && `${identityTag}_continue_Button`}
      trackingData={trackingData}
    />
  </View>
);
