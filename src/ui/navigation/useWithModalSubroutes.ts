import { type Route, useNavigationState, useRoute } from "@react-navigation/native";
import { useMemo } from "react";

type SubRoute = Pick<Route<string>, "name" | "key">;

const getTargetScreen = (params: object | undefined) =>
  params && "screen" in params && typeof params.screen === "string" ? params.screen : undefined;

/**
 * Where inside a modal the passenger is, for the component that stands for the modal in the root
 * stack. `defaults` names the first screen of modals that are opened without a target.
 */
export const useWithModalSubroutes = (defaults: Partial<Record<string, string>> = {}) => {
  const { name: modalRouteName } = useRoute();
  const modal = useNavigationState(({ routes }) =>
    routes.find(({ name }) => name === modalRouteName),
  );
  const firstSubRoute = getTargetScreen(modal?.params) ?? defaults[modalRouteName];

  return useMemo(() => {
    // The modal's own stack has no state before it has been drawn.
    const virtualRoutes = firstSubRoute
      ? [{ name: firstSubRoute, key: `${firstSubRoute}-virtual-key` }]
      : [];
    const subRoutes: readonly SubRoute[] = (modal?.state?.routes as SubRoute[]) ?? virtualRoutes;
    return { modalRouteName, subRoutes, currentSubRouteName: subRoutes.at(-1)?.name ?? null };
  }, [modalRouteName, modal, firstSubRoute]);
};
