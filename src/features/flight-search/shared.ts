export { selectFlightSearchSelectedData } from "./selectors/selectors";
