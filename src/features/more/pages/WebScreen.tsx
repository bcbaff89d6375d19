import { StyleSheet, View } from "react-native";
import { LinkedPage } from "./LinkedPage";

interface WebScreenProps {
  route: { params: { url: string; key?: string } };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Shows the page that its route names, by a key of `Link` or an absolute address. */
export const WebScreen = ({ route: { params } }: WebScreenProps) => (
  <View style={styles.fill} testID={params.key}>
    <LinkedPage url={params.url} />
  </View>
);
