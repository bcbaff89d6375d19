/*
 * Checks, with a real stack of two screens, that the sweep depends on focus and not on mounting.
 * The first screen stays mounted beneath the second, so its progress value can be read throughout.
 */
import { NavigationContainer, useNavigation } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { SkeletonBone, SkeletonBoneAnimationProvider, useSkeletonBoneAnimation } from ".";

/**
 * The provider's start value: the light is shifted by one full width to the left.
 */
const OUT_OF_SIGHT = -1;
let progress: SharedValue<number>;

const Probe = () => {
  // Hands the shared value out of the tree, so that the test can read it without a render.
  progress = useSkeletonBoneAnimation().progress;
  return <SkeletonBone />;
};

const LoadingScreen = () => {
  const navigation = useNavigation();
  return (
    <SkeletonBoneAnimationProvider>
      <Probe />
      <Text onPress={() => navigation.navigate("next" as never)}>open</Text>
    </SkeletonBoneAnimationProvider>
  );
};

const NextScreen = () => <Text onPress={useNavigation().goBack}>back</Text>;

test("the light rests while another screen covers the bones", async () => {
  const Stack = createNativeStackNavigator();
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="loading" component={LoadingScreen} />
        <Stack.Screen name="next" component={NextScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(progress.value).not.toBe(OUT_OF_SIGHT);
  await fireEvent.press(screen.getByText("open"));
  // Losing focus runs the cleanup of the focus effect, which writes the start value over the
  // running animation.
  expect(progress.value).toBe(OUT_OF_SIGHT);
  await fireEvent.press(screen.getByText("back"));
  expect(progress.value).not.toBe(OUT_OF_SIGHT);
});
