/*
 * Ties the feature's route names to their screens and declares the parameters that some of these
 * routes take. Each route entry pairs a name with a component from lazyScreen, whose import
 * function runs only when it is called, so listing a route here doesn't load its screen. Imports
 * wrapped in withReferenceTexts pass through that step before lazyScreen gets them.
 */
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { LongHeaderTitle } from "@/ui/navigation/LongHeaderTitle";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import type { NewPlaneModalParams } from "./new-plane/NewPlaneModalParams";
import type { TourOperatorProps } from "./service-booking-wizard/TourOperator";

/**
 * These entries are merged into the DeclaredParams interface of the other module. They are types
 * alone, so nothing here checks the parameters at run time.
 */
declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [StackScreen.BookingOverviewDetails]: { bookingRef: string };
    [ModalScreen.AddTourOperatorBooking]: TourOperatorProps;
    [StackScreen.BookingOverviewFlightDetails]: {
      journeyIndex: number;
      segmentIndex: number;
      /** Counts all flights of the booking, from 1. */
      flightPositionNumber: number;
      /**
       * An object, while the other routes here that have a bookingRef take a plain string, so the
       * parameters of one route can't be handed on to another.
       */
      bookingRef: { reference: string; lastName: string; departure: string };
    };
    [StackScreen.EditBooking]: { url: string };
    [ModalScreen.EJournal]: { bookingRef: string; lastName: string; departureDate: string };
    [ModalScreen.NewPlane]: NewPlaneModalParams;
  }
}

/** The root screen of the Travel tab. */
export const TravelScreen = lazyScreen("EntryScreen", () => import("./travel/EntryScreen"));

/**
 * Swapping the wrapped import for a plain one would drop the withReferenceTexts step for this
 * screen.
 */
export const DetailsScreen = lazyScreen(
  "DetailsScreen",
  withReferenceTexts(() => import("./detail/DetailsScreen")),
);

export const bookingDetailRoute: RouteEntry = {
  name: StackScreen.BookingOverviewDetails,
  component: DetailsScreen,
};

export const flightHistoryRoute: RouteEntry = {
  name: StackScreen.FlightHistory,
  component: lazyScreen("FlightHistory", () => import("./travel/FlightHistory")),
};

/**
 * The tour operator modal can't be opened without parameters, since its screen reads its props
 * from them; the retrieval modal declares none above.
 */
export const addBookingModals: readonly RouteEntry[] = [
  {
    name: ModalScreen.BookingRetrieval,
    component: lazyScreen(
      "BookingRetrievalScreen",
      () => import("./retrieval/BookingRetrievalScreen"),
    ),
  },
  {
    name: ModalScreen.AddTourOperatorBooking,
    component: lazyScreen(
      "AddTourOperatorBookingModal",
      withReferenceTexts(() => import("./service-booking-wizard/AddTourOperatorBookingModal")),
    ),
    options: { headerTitle: LongHeaderTitle },
  },
];

/** What opens from a booking's flights, inside the Travel tab. */
export const flightRoutes: readonly RouteEntry[] = [
  {
    name: StackScreen.BookingOverviewFlightDetails,
    component: lazyScreen(
      "FlightDetailsScreen",
      withReferenceTexts(() => import("./flight-details/FlightDetailsScreen")),
    ),
  },
  {
    name: StackScreen.EditBooking,
    component: lazyScreen("EditBookingScreen", () => import("./pages/EditBookingScreen")),
  },
];

/** What explains a booking's flights. */
export const flightModals: readonly RouteEntry[] = [
  {
    name: ModalScreen.EJournal,
    component: lazyScreen("EJournalModal", () => import("./pages/EJournalModal")),
  },
  {
    name: ModalScreen.PartnerAirline,
    component: lazyScreen("PartnerAirlineModal", () => import("./pages/PartnerAirlineModal")),
  },
  {
    name: ModalScreen.NewPlane,
    component: lazyScreen("NewPlaneModal", () => import("./new-plane/NewPlaneModal")),
  },
];
