import { CommonActions } from "@react-navigation/native";
import { useCallback } from "react";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/** For the screens of a document modal: closes the modal, and nothing that has opened above it. */
export const useCloseDocumentModal = () => {
  const modal = useAppNavigation().getParent();
  return useCallback(
    () => modal?.dispatch((state) => ({ ...CommonActions.goBack(), target: state.key })),
    [modal],
  );
};
