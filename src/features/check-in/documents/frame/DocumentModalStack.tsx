import type { ParamListBase } from "@react-navigation/native";
import type { ComponentType } from "react";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { useTheme } from "@/ui/design-system/theme";
import { ModalCloseButton } from "@/ui/navigation/ModalCloseButton";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { renderHeaderTitle } from "@/ui/navigation/renderHeaderTitle";
import { createNativeStackNavigatorWithStickyBottom } from "@/ui/navigation/stickyBottom";
import type { PassengerParams } from "../../delivery/PassengerParams";

const Stack = createNativeStackNavigatorWithStickyBottom<ParamListBase>();

export interface DocumentModalScreen extends RouteEntry {
  /** The content key of the title; left out where the screen brings a header of its own. */
  titleKey?: string;
}

interface DocumentModalStackProps {
  screens: readonly DocumentModalScreen[];
  /** Begins the test ids of the headers. */
  testID: string;
  /** Where the button stands that closes the modal, and what it says instead of "Close". */
  closeButton: { side: "left" | "right"; label?: string };
  params: PassengerParams;
}

/** A modal over the check-in's steps in which the documents of one passenger are entered. */
export const DocumentModalStack = ({
  screens,
  testID,
  closeButton: { side, label },
  params: { deliveryId, paxId },
}: DocumentModalStackProps) => {
  const { t } = useCmsTranslation();
  const tintColor = useTheme().theme.colors.color.border.focus;

  const drawCloseButton = () => (
    <ModalCloseButton
      tintColor={tintColor}
      label={label}
      accessibilityLabel={label}
      testID={generateTestID([testID, "close"])}
    />
  );

  return (
    <Stack.Navigator
      screenOptions={{
        headerBackVisible: false,
        headerShadowVisible: false,
        headerTitle: (props) => renderHeaderTitle(props, generateTestID([testID, "title"])),
        headerLeft: () => null,
        [side === "left" ? "headerLeft" : "headerRight"]: drawCloseButton,
      }}
    >
      {screens.map(({ name, component, titleKey, options }) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component as ComponentType}
          initialParams={{ deliveryId, paxId }}
          options={{
            title: t(titleKey),
            ...options,
          }}
        />
      ))}
    </Stack.Navigator>
  );
};
