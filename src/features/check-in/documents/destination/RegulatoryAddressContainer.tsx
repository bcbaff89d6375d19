/*
 * Frames an address form: the header with title and save button, a picture with the passenger's
 * name, a sub-heading, the caller's fields and a switch for giving the address to the whole group.
 * It holds no form state; the values, flags and callbacks come in through `form`, which a form
 * hook supplies. Pressing save passes the function that closes the modal to that hook, so the hook
 * decides when the modal goes away.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import type { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import { ForAllPassengersSwitch } from "../../step-frame/ForAllPassengersSwitch";
import { PassengerHeader } from "../../step-frame/PassengerHeader";
import { useCloseDocumentModal } from "../frame/useCloseDocumentModal";

interface RegulatoryAddressContainerProps {
  /** The group of content texts with the title and the sub-heading. */
  textGroup: string;
  top: ReactNode;
  /**
   * A hook's result can be passed whole: it may have further members, such as the field values,
   * which stay unused here.
   */
  form: {
    selectedPaxFullName: string;
    /**
     * Counts the selected passengers. With 1 the switch is hidden, with 2 it appears.
     */
    paxCount: number;
    /**
     * Speaks for the field contents, while `canSave` comes from the write logic. The save button
     * needs both.
     */
    isFormValid: boolean;
    canSave: boolean;
    isMutationPending: boolean;
    paxMutationErrorCode: QueryWithExtensionsErrorCode | undefined;
    errorMessage: string | undefined;
    isForAllPassengers: boolean;
    setIsForAllPassengers: (isForAllPassengers: boolean) => void;
    handleSave: (onSaved: () => void) => void;
  };
  /** The fields. */
  children: ReactNode;
}

const { gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({ fields: { gap: gapL, paddingTop: gapXxl } });

/** The page of every form for an address in the USA. */
export const RegulatoryAddressContainer = ({
  textGroup,
  top,
  form,
  children,
}: RegulatoryAddressContainerProps) => {
  const { t } = useCmsTranslation();
  const closeModal = useCloseDocumentModal();

  return (
    <FormPage
      header={{
        title: t(`${textGroup}/title`),
        onSavePress: () => form.handleSave(closeModal),
        isSaveEnabled: form.isFormValid && form.canSave,
      }}
      isMutationPending={form.isMutationPending}
      errorCode={form.paxMutationErrorCode}
      errorMessage={form.errorMessage}
    >
      <PassengerHeader top={top} passengerName={form.selectedPaxFullName} />
      <View style={styles.fields}>
        <Text {...textLooks.heading} accessibilityRole="header">
          {t(`${textGroup}/subline`)}
        </Text>
        {children}
        {form.paxCount > 1 && (
          <ForAllPassengersSwitch
            text={t("usDestinationsSelection/useDestinationForAllPassengers")}
            isForAllPassengers={form.isForAllPassengers}
            onToggle={form.setIsForAllPassengers}
            disabled={form.isMutationPending}
          />
        )}
      </View>
    </FormPage>
  );
};
