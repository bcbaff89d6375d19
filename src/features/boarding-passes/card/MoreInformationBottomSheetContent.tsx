/*
 * Fills the bottom sheet with the general notice for passengers, the terminals, the lounge if
 * there is one, and a text that depends on the compartment. All of it is drawn as the footer of a
 * list without rows, with the button to close the sheet at its end. The owner of the sheet decides
 * what that button does, through `onDonePressed`.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { CustomBottomSheetFlatList } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { CompartmentText, type PassData } from "../BoardingPassStorePassenger";
import { getCardTestID } from "./getCardTestID";

export type PassInformation = Pick<
  PassData,
  "compartment" | "terminalDeparture" | "terminalArrival" | "loungeName"
>;

/**
 * `as const` keeps the role as the literal "header"; widened to `string` it would not fit the
 * prop's type.
 */
const title = {
  accessibilityRole: "header",
  ...textLooks.heading,
} as const;

const styles = StyleSheet.create({
  text: { padding: Tokens.spacing.gapL },
  button: { margin: Tokens.spacing.gapL },
});

/**
 * Goes backwards through `CompartmentText`, from the text on the pass to its key, which ends the
 * translation key. The match is exact, capitals included. An unknown or missing compartment gives
 * "general:eJournal_boarding_pass_ECONOMY".
 */
const getJournalKey = (compartment: PassInformation["compartment"]) => {
  const entry = Object.entries(CompartmentText).find(([, text]) => text === compartment);
  return `general:eJournal_boarding_pass_${entry?.[0] ?? "ECONOMY"}`;
};

const Information = ({
  compartment,
  terminalDeparture,
  terminalArrival,
  loungeName,
  onDonePressed,
}: PassInformation & { onDonePressed: () => void }) => {
  const { t } = useTranslation();
  // An empty value reads as "not available", just like a missing one.
  const describe = (
    key: "lounge_name" | "terminal_arrival" | "terminal_departure",
    value: string | null | undefined,
  ) => `${t(`general:${key}`)}: ${value || t("general:number_not_available")}`;

  // The wide space before the second heading belongs to whichever line comes last: the lounge if
  // it is named, otherwise the arrival terminal.
  return (
    <>
      <View style={styles.text}>
        <Text {...title} spacing="gapL">
          {t("general:msg_bpass_reverse_title")}
        </Text>
        <Text spacing="gapL">{t("general:msg_bpass_reverse")}</Text>
        <Text>{describe("terminal_departure", terminalDeparture)}</Text>
        <Text spacing={loungeName ? undefined : "gapXxl"}>
          {describe("terminal_arrival", terminalArrival)}
        </Text>
        {Boolean(loungeName) && <Text spacing="gapXxl">{describe("lounge_name", loungeName)}</Text>}
        <Text {...title} spacing="gapS">
          {t("general:eJournal_boarding_pass_title")}
        </Text>
        <Text>{t(getJournalKey(compartment))}</Text>
      </View>
      <Button
        type="primary"
        label={t("general:done")}
        identityTag="general:done"
        testID={getCardTestID("button", "moreInformationDoneButton")}
        onPress={onDonePressed}
        style={styles.button}
      />
    </>
  );
};

/**
 * The list gets no data, so there is no row to draw; everything visible is in its header and
 * footer.
 */
const drawNothing = () => null;

/** What stands on the back of a printed pass. */
export const MoreInformationBottomSheetContent = (
  props: PassInformation & { onDonePressed: () => void },
) => {
  const { t } = useTranslation();

  return (
    <CustomBottomSheetFlatList
      header={t("general:more_information")}
      renderItem={drawNothing}
      ListFooterComponent={<Information {...props} />}
    />
  );
};
