/*
 * Replaces the native bar with `ModalHeader`, raised to an elevation of 4 once scrolled. The two
 * left-button settings are taken out so that they don't reach it.
 */
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { ModalHeader } from "./ModalHeader";
import type { ModalHeaderState } from "./ModalHeaderOptions";

export const createModalHeaderOptionsAndroid = ({
  isScrolled,
  isSaveEnabled,
  leftButtonTitle: _leftButtonTitle,
  hideLeftButton: _hideLeftButton,
  ...header
}: ModalHeaderState): NativeStackNavigationOptions => ({
  title: header.title,
  header: () => (
    <ModalHeader {...header} isDisabled={!isSaveEnabled} elevation={isScrolled ? 4 : 0} />
  ),
});
