import { useCallback, useLayoutEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { isIOS } from "@/services/platform/platform";
import { useMemoizedRecord } from "@/ui/components/tracking";
import { createModalHeaderOptionsAndroid } from "./createModalHeaderOptionsAndroid";
import { createModalHeaderOptionsIOS } from "./createModalHeaderOptionsIOS";
import type { ModalHeaderOptions } from "./ModalHeaderOptions";

/**
 * Gives a modal form the header of its platform. The form passes `handleScroll` to its scroll view,
 * so that the header casts a shadow over content that lies under it.
 */
export const useModalHeader = ({
  navigation,
  onBackPress,
  onSavePress,
  isSaveEnabled = true,
  ...looks
}: ModalHeaderOptions) => {
  const { i18n } = useTranslation();
  const [isScrolled, setIsScrolled] = useState(false);
  const newestActions = useNewestRef({ onBackPress, onSavePress });
  const stableLooks = useMemoizedRecord(looks);
  const canSave = Boolean(onSavePress);
  const { language } = i18n;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header's own texts follow the language
  useLayoutEffect(() => {
    const createOptions = isIOS ? createModalHeaderOptionsIOS : createModalHeaderOptionsAndroid;
    navigation.setOptions(
      createOptions({
        ...stableLooks,
        isScrolled,
        isSaveEnabled,
        onBackPress: () => {
          const { onBackPress: goBack = navigation.goBack } = newestActions.current;
          return goBack();
        },
        onSavePress: canSave ? () => newestActions.current.onSavePress?.() : undefined,
      }),
    );
  }, [navigation, stableLooks, isScrolled, isSaveEnabled, canSave, newestActions, language]);

  const handleScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsScrolled(nativeEvent.contentOffset.y > 0),
    [],
  );
  return { handleScroll };
};
