import { Header } from "@react-navigation/elements";
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { type ReactNode, Suspense } from "react";
import { useTranslation } from "react-i18next";
import { ScreenBoundary } from "@/ui/components/DrawingBoundary";
import { useTheme } from "@/ui/design-system/theme";
import { createFlowHeaderOptions } from "./createFlowHeaderOptions";
import { LateLoadingIndicator } from "./LateLoadingIndicator";

interface AwaitedScreen {
  children: ReactNode;
  route?: { name: string };
  options?: Pick<NativeStackNavigationOptions, "headerShown" | "presentation">;
}

interface AwaitedHeaderProps {
  name: string;
  /** A modal is left by going back, a flow's last step by closing the flow. */
  isModal: boolean;
}

/** The way out of a screen that draws its header itself, as long as it is still being loaded. */
const AwaitedHeader = ({ name, isModal }: AwaitedHeaderProps) => {
  const { t } = useTranslation();
  const tintColor = useTheme().theme.colors.color.border.focus;
  const options = createFlowHeaderOptions({
    title: t(`routes:${name}`),
    tintColor,
    testIDContext: "awaited_header",
  });

  return (
    <Header {...options} {...(isModal ? { headerRight: undefined } : { headerLeft: undefined })} />
  );
};

/**
 * The `screenLayout` of navigators with lazily loaded screens: their headers are there at once. A
 * screen that can't be drawn leaves headers, tabs and all other screens as they are.
 */
export const drawWhenLoaded = ({ children, route, options }: AwaitedScreen) => {
  const header = route && options?.headerShown === false && (
    <AwaitedHeader name={route.name} isModal={options.presentation === "modal"} />
  );

  return (
    <ScreenBoundary>
      <Suspense fallback={<LateLoadingIndicator header={header} />}>{children}</Suspense>
    </ScreenBoundary>
  );
};
