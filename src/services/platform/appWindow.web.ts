import { Dimensions, type ScaledSize, useWindowDimensions, type ViewStyle } from "react-native";
import type * as phone from "./appWindow";

/** The page's own styles say how wide the app gets, since they hold before any script runs. */
const greatestWidth = Number.parseFloat(
  getComputedStyle(document.documentElement).getPropertyValue("--greatest-app-width"),
);

const keepToColumn = ({ width, height }: ScaledSize) => ({
  width: Math.min(width, greatestWidth),
  height,
});

export const getAppWindow: typeof phone.getAppWindow = () => keepToColumn(Dimensions.get("window"));

export const useAppWindow: typeof phone.useAppWindow = () => keepToColumn(useWindowDimensions());

/** The phone's types don't know that the browser can place something in the window. */
export const coverWholeWindow = { position: "fixed", inset: 0 } as unknown as ViewStyle;
