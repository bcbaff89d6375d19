/*
 * Draws the lower part of a pass: the wallet button, the operator of the flight if the pass names
 * one, the booking texts and the link to more information. Pressing the button hands the pass's
 * wallet address to `addToWallet` and shows the button as loading until that settles.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { showDialog } from "@/services/platform/dialog";
import { Spacer } from "@/ui/components/Spacer";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import type { PassData } from "../BoardingPassStorePassenger";
import { addToWallet, WalletButtonWrapper } from "../wallet";
import { CardText } from "./CardText";
import { buildBookingFooterInfo, buildFlightOperatorInfo } from "./footerTexts";
import { MoreInformation } from "./MoreInformation";

interface BoardingPassFooterProps {
  pass: PassData;
  /** The booking number, when the booking is stored. */
  bookingCode: string | undefined;
}

const styles = StyleSheet.create({ section: { paddingHorizontal: Tokens.spacing.gapXxl } });

export const BoardingPassFooter = ({ pass, bookingCode }: BoardingPassFooterProps) => {
  const { t } = useTranslation();
  const [isLoading, setIsLoading] = useState(false);
  // Turns null into undefined, the one form of "no address" that the button and `addPass` then
  // get.
  const url = pass.pkPass ?? undefined;

  const addPass = async () => {
    setIsLoading(true);
    try {
      await addToWallet(url);
    } catch {
      // The error ends here: the passenger gets a general message, and `addPass` itself does not
      // reject.
      showDialog({ title: t("general:alert"), message: t("general:try_again_later") });
    }
    // Reached after success and failure alike, because the catch swallows the error. A `return`
    // inside the `try` would skip it and leave the button loading.
    setIsLoading(false);
  };

  return (
    <View style={styles.section}>
      <WalletButtonWrapper url={url} loading={isLoading} onPress={addPass} />
      <Spacer size="gapL" />
      {Boolean(pass.operatedAirlineCode || pass.operatedBy) && (
        <CardText {...textLooks.caption} spacing="gapS">
          {buildFlightOperatorInfo({ passData: pass })}
        </CardText>
      )}
      <CardText {...textLooks.caption}>
        {buildBookingFooterInfo({ passData: pass, bookingCode })}
      </CardText>
      <MoreInformation
        compartment={pass.compartment}
        terminalArrival={pass.terminalArrival}
        terminalDeparture={pass.terminalDeparture}
        loungeName={pass.loungeName}
      />
    </View>
  );
};
