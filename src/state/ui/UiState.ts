import type { GlyphName } from "@/ui/design-system/icons/IconName";
import type { PlainRouteName } from "@/ui/navigation/RouteParams";

export interface BannerNotification {
  message: string;
  /** Something hasn't worked, so no tick stands before the message. */
  isFailure?: boolean;
}

export interface UiAlert {
  title: string;
  message: string;
  icon?: GlyphName;
  /** Part of the message that is shown as a link to the contact page. */
  linkedText?: string;
  /** Opened after the passenger has confirmed. */
  navigateTo?: PlainRouteName;
}

export interface LoadingPopUp {
  visible: boolean;
  text: string;
  isCancelable: boolean;
}

/** Each flag is true once its flow has finished, so that its modal closes without a question. */
export interface PreventCloseStates {
  finishedAddPersonalData: boolean;
  finishedOnlineCheckin: boolean;
  finishedAddPassengerDetails: boolean;
  finishedBooking?: boolean;
  finishedAddBillingContact?: boolean;
  finishedAddSepaDetails?: boolean;
}

export interface UiState {
  /** The first one is on screen. */
  pendingBannerNotifications: BannerNotification[];
  alert?: UiAlert;
  blockerActive: boolean;
  loadingPopUp: LoadingPopUp;
  preventCloseStates: PreventCloseStates;
}
