import { createContext, useContext } from "react";

export interface Identity {
  identityTag?: string;
  data: object;
  eventName?: string;
}

/** The region of a screen that tracked controls lie in; nothing outside every region. */
export const IdentityContext = createContext<Identity | undefined>(undefined);

export const useRouteAwareIdentityContext = () => useContext(IdentityContext);
