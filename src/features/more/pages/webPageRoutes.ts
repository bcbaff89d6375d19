import { StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { Link } from "../links/Link";

const WebScreen = lazyScreen("WebScreen", () => import("./WebScreen"));

const createPageRoute = (name: StackScreen, url: Link): RouteEntry => ({
  name,
  component: WebScreen,
  params: { url },
});

/** The page has its route's name as test id. */
const createListedPageRoute = (name: StackScreen, url: Link): RouteEntry => ({
  ...createPageRoute(name, url),
  params: { url, key: name },
});

export const LegalWebScreens: readonly RouteEntry[] = [
  createListedPageRoute(StackScreen.Privacy, Link.privacy),
  createListedPageRoute(StackScreen.Terms, Link.terms),
  createListedPageRoute(StackScreen.APPR, Link.appr),
  createListedPageRoute(StackScreen.Imprint, Link.mobApp),
  createListedPageRoute(StackScreen.USAFees, Link.usFeesAndCharges),
  createListedPageRoute(StackScreen.USASecure, Link.usSecure),
  createListedPageRoute(StackScreen.Fees, Link.feesAndCharges),
  createListedPageRoute(StackScreen.USACustomerCommitment, Link.usCustomerCommitment),
  createListedPageRoute(StackScreen.USATarmac, Link.usTarmac),
];

export const TravelInformationWebScreens: readonly RouteEntry[] = [
  createListedPageRoute(StackScreen.TravelUpdates, Link.travelUpdates),
  createListedPageRoute(StackScreen.EntryRegulations, Link.entryRegulations),
  createListedPageRoute(StackScreen.SafetyPrecautions, Link.safetyPrecautions),
];

export const helpWebScreens: readonly RouteEntry[] = [
  createPageRoute(StackScreen.FAQ, Link.faq),
  createPageRoute(StackScreen.ContactUs, Link.contactUs),
];

export const newPlaneDetailsRoute = createPageRoute(StackScreen.NewPlaneDetails, Link.newPlaneA330);
