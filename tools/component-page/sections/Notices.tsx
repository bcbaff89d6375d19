/*
 * Sets off a toast and the questions asked before the app is left, with one button for each case,
 * and formats an amount in the current language.
 */
import { useTranslation } from "react-i18next";
import { Button } from "@/ui/components/Button";
import { FormattedCurrencyText } from "@/ui/components/FormattedCurrencyText";
import { openSettingsAlert, SettingsType, showToastOrAlert } from "@/ui/components/notices";
import { openExternalLink, openLink } from "@/ui/components/outsideLinks";
import { Specimen } from "../Specimen";

const address = "https://www.skarvo.example/";

export const Notices = () => {
  const { t, i18n } = useTranslation();
  const message = t("errorMessages:fetch_failed_again_body");

  // Both external link buttons ask the same question through the same function; only the target
  // differs, and what becomes of a javascript: target is decided in there. The amount 1234.5 has a
  // thousands place and a decimal, so the locale's grouping and decimal signs both matter.
  return (
    <>
      <Specimen state="toasts">
        <Button label="Toast" onPress={() => showToastOrAlert({ message })} />
      </Specimen>
      <Specimen state="questions before the app is left">
        <Button label="Settings" onPress={() => openSettingsAlert(SettingsType.Location)} />
        <Button label="Link" onPress={() => openLink({ url: address })} />
        <Button
          label="External link"
          onPress={() => openExternalLink(t("general:err_exit_app"), address)}
        />
        <Button
          label="Refused link"
          onPress={() => openExternalLink(t("general:err_exit_app"), "javascript:alert(1)")}
        />
      </Specimen>
      <Specimen state="an amount as the device writes it">
        <FormattedCurrencyText currencyCode="EUR" locale={i18n.language}>
          {1234.5}
        </FormattedCurrencyText>
      </Specimen>
    </>
  );
};
