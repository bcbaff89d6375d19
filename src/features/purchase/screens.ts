/*
 * Lists the routes of the purchase for the navigation: the steps in one array, the modals over
 * them in another. An entry joins a route name to a component that lazyScreen makes from a dynamic
 * import, so the module of a screen isn't pulled in together with this list. Some imports pass
 * through withReferenceTexts first. The parameter types are declared apart from the entries, by
 * merging into an interface, so a route with parameters has to be kept in step in both places.
 */
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/** The cart of the moment at which the step opens. */
type StepParams = { cartId: string } | undefined;

/**
 * Declaration merging adds these entries to the interface of the other module, for the type
 * checker alone; nothing of it runs. The summary, the web booking, the overview, the confirmation
 * and the SEPA form are routes below, too, but get no parameters declared here.
 */
declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    /**
     * As undefined is allowed, the step can be opened without a cart id and has to cope with that.
     */
    [StackScreen.FlightBookPassengerDetails]: StepParams;
    [StackScreen.FlightBookBillingContact]: StepParams;
    /**
     * Both ids are required here, whereas the billing contact's form below may be opened without
     * parameters.
     */
    [ModalScreen.AddPassengerDetailsModal]: { cartId: string; paxId: string };
    [ModalScreen.AddBillingContactModal]: { cartId: string } | undefined;
    [StackScreen.FlightBookPaymentSelection]: StepParams;
  }
}

/** The steps and forms of a purchase inside the app. */
const FlightBookScreens = {
  PassengerDetailsScreen: lazyScreen(
    "PassengerDetailsScreen",
    () => import("./passengers/PassengerDetailsScreen"),
  ),
  BillingContactScreen: lazyScreen(
    "BillingContactScreen",
    withReferenceTexts(() => import("./billing-contact/BillingContactScreen")),
  ),
  AddBillingContactModal: lazyScreen(
    "AddBillingContactModal",
    withReferenceTexts(() => import("./billing-contact/AddBillingContactModal")),
  ),
  PaymentSelectionScreen: lazyScreen(
    "PaymentSelectionScreen",
    withReferenceTexts(() => import("./payment/PaymentSelectionScreen")),
  ),
  BookingOverviewScreen: lazyScreen(
    "BookingOverviewScreen",
    () => import("./closing/BookingOverviewScreen"),
  ),
  BookingConfirmationScreen: lazyScreen(
    "BookingConfirmationScreen",
    () => import("./closing/BookingConfirmationScreen"),
  ),
  AddSEPADetailsModal: lazyScreen(
    "AddSEPADetailsModal",
    () => import("./payment/sepa/AddSEPADetailsModal"),
  ),
};

/** The steps that follow the choice of the fares, in the stack of the flight search. */
export const purchaseRoutes: readonly RouteEntry[] = [
  {
    name: StackScreen.FlightSearchSummary,
    component: lazyScreen(
      "FlightSearchSummary",
      withReferenceTexts(() => import("./summary/FlightSearchSummary")),
    ),
  },
  {
    name: StackScreen.FlightSearchLegacyBookWebview,
    component: lazyScreen(
      "LegacyBookWebviewScreen",
      () => import("./web-booking/LegacyBookWebviewScreen"),
    ),
  },
  {
    name: StackScreen.FlightBookPassengerDetails,
    component: FlightBookScreens.PassengerDetailsScreen,
  },
  {
    name: StackScreen.FlightBookBillingContact,
    component: FlightBookScreens.BillingContactScreen,
  },
  {
    name: StackScreen.FlightBookPaymentSelection,
    component: FlightBookScreens.PaymentSelectionScreen,
  },
  {
    name: StackScreen.FlightBookBookingOverview,
    component: FlightBookScreens.BookingOverviewScreen,
  },
  {
    name: StackScreen.FlightBookBookingConfirmation,
    component: FlightBookScreens.BookingConfirmationScreen,
    options: { headerShown: false },
  },
];

/** The forms that the steps open, over everything else. */
export const purchaseModals: readonly RouteEntry[] = [
  {
    name: ModalScreen.AddPassengerDetailsModal,
    component: lazyScreen(
      "AddPassengerDetailsModal",
      () => import("./passengers/AddPassengerDetailsModal"),
    ),
  },
  {
    name: ModalScreen.AddBillingContactModal,
    component: FlightBookScreens.AddBillingContactModal,
  },
  { name: ModalScreen.AddSEPADetailsModal, component: FlightBookScreens.AddSEPADetailsModal },
];
