/*
 * Builds the check-in's own stack of screens from what useOciEntry finds out. As long as there are
 * no steps, the stack holds a single status screen; once they arrive, they take its place. The
 * document modals are registered in both cases, and headers share one set of options.
 */
import type { ParamListBase } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { type ModalScreen, StackScreen } from "@/navigation/routeNames";
import { AnalyticsEvent } from "@/services/platform/analytics";
import { useTheme } from "@/ui/design-system/theme";
import { createFlowHeaderOptions } from "@/ui/navigation/createFlowHeaderOptions";
import { ModalBackButton } from "@/ui/navigation/ModalBackButton";
import { RouteAwareIdentityProvider } from "@/ui/navigation/RouteAwareIdentityProvider";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { createNativeStackNavigatorWithStickyBottom } from "@/ui/navigation/stickyBottom";
import { documentModals } from "../documents/documentRoutes";
import { usePreventCloseOnlineCheckin } from "../step-frame/usePreventCloseOnlineCheckin";
import { OciInitialStatusScreen } from "./OciInitialStatusScreen";
import { useOciEntry } from "./useOciEntry";

/**
 * Created once, outside the component: a navigator made anew on each render would be a new
 * component type to React, which would drop the screens and their state. The loose parameter type
 * allows route names that come from lists.
 */
const Stack = createNativeStackNavigatorWithStickyBottom<ParamListBase>();

/** The app's own check-in, from the search for the delivery to the result. */
export const OnlineCheckInNavigation = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.OnlineCheckIn>;
}) => {
  const { t } = useTranslation();
  const tintColor = useTheme().theme.colors.color.border.focus;
  usePreventCloseOnlineCheckin();
  // Either steps is set, or the rest describes why not and goes to OciInitialStatusScreen as its
  // props.
  const { steps, trackingData, ...status } = useOciEntry(route.params);

  // Swapping the registered screens moves the user on without a call to navigate: when the status
  // screen is no longer defined, the navigator falls back to the first step. That one fades in,
  // while later steps are pushed. A modal entry's own options are spread last, so they win over
  // the hidden header set here.
  return (
    <RouteAwareIdentityProvider data={trackingData} eventName={AnalyticsEvent.Modal}>
      <Stack.Navigator
        screenOptions={({ navigation, route: step }) => ({
          ...createFlowHeaderOptions({
            title: t(`routes:${step.name}`),
            tintColor,
            testIDContext: "online_check_in_header",
          }),
          presentation: "card",
          // The first screen of the stack gets no back button, as there is no earlier step. The
          // route's key is compared, which is unique for each screen on the stack, while a name
          // could occur twice.
          headerLeft: () =>
            navigation.getState().routes[0]?.key !== step.key && (
              <ModalBackButton tintColor={tintColor} />
            ),
        })}
      >
        {steps ? (
          steps.map(({ name, component, params }, index) => (
            <Stack.Screen
              key={`OCI_${name}`}
              name={name}
              component={component as React.ComponentType}
              initialParams={params}
              options={{ animation: index === 0 ? "fade" : "simple_push" }}
            />
          ))
        ) : (
          <Stack.Screen
            name={StackScreen.OciInitialStatusScreen}
            options={{ headerShown: !status.businessErrorContent }}
          >
            {() => <OciInitialStatusScreen {...status} />}
          </Stack.Screen>
        )}
        {documentModals.map(({ name, component, options }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component as React.ComponentType}
            options={{ presentation: "modal", headerShown: false, ...options }}
          />
        ))}
      </Stack.Navigator>
    </RouteAwareIdentityProvider>
  );
};
