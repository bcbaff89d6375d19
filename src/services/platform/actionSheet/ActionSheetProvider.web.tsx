import type { ReactNode } from "react";

/** The browser's sheet lies above the page and needs no place in it. */
export const ActionSheetProvider = ({ children }: { children: ReactNode }) => children;
