import type { ParamListBase } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { HeaderTracking } from "./HeaderTracking";

export interface ModalHeaderLooks extends HeaderTracking {
  title: string;
  /** Left out, the left button is a back button. */
  leftButtonTitle?: string;
  rightButtonTitle?: string;
  /** Only on iOS. */
  hideLeftButton?: boolean;
}

export interface ModalHeaderOptions extends ModalHeaderLooks {
  navigation: Pick<NativeStackNavigationProp<ParamListBase>, "setOptions" | "goBack">;
  /** Left out, there is no right button. */
  onSavePress?: () => unknown;
  /** Left out, the left button goes back. */
  onBackPress?: () => unknown;
  isSaveEnabled?: boolean;
}

export interface ModalHeaderState extends ModalHeaderLooks {
  isScrolled: boolean;
  isSaveEnabled: boolean;
  onBackPress: () => unknown;
  onSavePress?: () => unknown;
}
