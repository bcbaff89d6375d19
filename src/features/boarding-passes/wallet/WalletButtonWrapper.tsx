/*
 * Offers one card's pass to the wallet, or its file for download when the wallet can't take
 * passes. The wallet's answer picks the button, while the result hook listens for a cancelled add
 * of the same address. The add itself is left to the parent's handler.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { i18n } from "@/i18n/i18n";
import { LogEvent, logAnalyticsEvent } from "@/services/platform/analytics";
import { showDialog } from "@/services/platform/dialog";
import { isIOSTablet } from "@/services/platform/platform";
import { useAppSelector } from "@/state/hooks";
import { Button } from "@/ui/components/Button";
import { openLink } from "@/ui/components/outsideLinks";
import { Spacer } from "@/ui/components/Spacer";
import { useTheme } from "@/ui/design-system/theme";
import { useCanAddPasses } from "./useCanAddPasses";
import { useHandleAddPassResult } from "./useHandleAddPassResult";
import { WalletButton } from "./WalletButton";

interface WalletButtonWrapperProps {
  /** The address of the pass file. */
  url?: string;
  /** Adds the pass to the wallet. */
  onPress: () => void;
  loading: boolean;
}

const styles = StyleSheet.create({ transparent: { backgroundColor: "transparent" } });

const download = (url: string | undefined) => {
  // A card without an address still shows the button, so the press has to be answered with a
  // message.
  if (url) return openLink({ url });
  showDialog({ title: i18n.t("general:alert"), message: i18n.t("general:try_again_later") });
};

/** A card's way into the wallet, or to the pass file where no wallet takes passes. */
export const WalletButtonWrapper = ({ url, onPress, loading }: WalletButtonWrapperProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const allowTracking = useAppSelector(({ system }) => system.allowTracking);
  // Starts as true, so the badge shows first and changes to the download button only after a
  // refusal or failure.
  const canAdd = useCanAddPasses();
  useHandleAddPassResult(url);
  // Stands after the hooks, since React needs the same hooks in the same order on each render.
  if (isIOSTablet) return null;

  const add = () => {
    // Counts the press, not a finished add: the wallet hasn't been asked yet.
    if (allowTracking) logAnalyticsEvent(LogEvent.WALLET_ADD);
    onPress();
  };

  return (
    <>
      <Spacer size="gapL" />
      {canAdd ? (
        <WalletButton onPress={add} loading={loading} />
      ) : (
        <Button
          type="primary"
          label={t("general:download_boarding_pass")}
          identityTag="download_boarding_pass"
          onPress={() => download(url)}
          style={[styles.transparent, { borderColor: theme.colors.background.primary }]}
        />
      )}
    </>
  );
};
