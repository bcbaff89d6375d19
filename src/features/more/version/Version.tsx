import { useState } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { Text } from "@/ui/components/Text";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { getBuildInfo } from "./BuildInfo";
import { getBuildSuffix } from "./getBuildSuffix";

const describeBuild = () => {
  const build = getBuildInfo();
  return `Ver ${build.version} ${build.target}\n${getBuildSuffix(build)}`;
};

export const Version = ({ style }: { style?: StyleProp<TextStyle> }) => {
  const [text] = useState(describeBuild);

  return (
    <Text
      categoryIOS={TextCategoryIOS.Caption1Bold}
      categoryAndroid={TextCategoryAndroid.LabelSmall}
      style={style}
    >
      {text}
    </Text>
  );
};
