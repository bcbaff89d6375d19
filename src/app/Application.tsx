import { Text } from "react-native";

export const Application = () => <Text>Skarvo</Text>;
