/** The root screen of the Home tab. Whoever opens the app sees it first, so it isn't loaded lazily. */
export { HomeScreen } from "./HomeScreen";
