/*
 * Shows the device's settings, its identifiers and the upcoming bookings as three sections of one
 * list. The values come from the device settings hook and the store. Rows of the last two sections
 * copy their value when pressed, while those of the first are for reading.
 */
import { useTranslation } from "react-i18next";
import { selectUpcomingBookings } from "@/features/bookings/shared";
import { useAppSelector } from "@/state/hooks";
import type { ItemProps } from "@/ui/components/Item";
import { ListWithSections } from "@/ui/components/List";
import { renderSectionTitle } from "../renderSectionTitle";
import { useDeviceSettings } from "./useDeviceSettings";

interface SettingsRow extends ItemProps {
  /**
   * Part of the list key, together with the row's index.
   */
  debugKey: string;
}

export const DeveloperInspectDeviceSettingsScreen = () => {
  const { t, i18n } = useTranslation("developer");
  const bookings = useAppSelector(selectUpcomingBookings);
  const settings = useDeviceSettings();
  const { allowTracking, country, copyToClipboard } = settings;

  // The key serves twice, as the translation key of the label and as the row's list key.
  const createRow = (debugKey: string, description: string | undefined): SettingsRow => ({
    debugKey,
    label: t(debugKey),
    description,
  });
  const createCopyRow = (idKey: string, value: string): SettingsRow => ({
    ...createRow(idKey, value),
    // An identifier that is still empty makes the press do nothing, because the hook's copy
    // function returns early.
    onPress: () => copyToClipboard(idKey, value),
  });

  const sections = [
    {
      title: t("primaryDeviceSettings"),
      data: [
        createRow("configuredLanguage", i18n.language),
        createRow("configuredCountry", country),
        createRow("allowedTracking", allowTracking ? "allowed" : "denied"),
      ],
    },
    {
      title: t("derivedValues"),
      data: [
        createCopyRow("usedAgencyId", settings.agencyId),
        createCopyRow("sfmcDeviceId", settings.sfmcDeviceId),
        createCopyRow("firebaseToken", settings.firebaseToken),
      ],
    },
    {
      title: t("boardingPasses"),
      data: bookings.map(
        ({ reference: { reference }, paxes, bookingDate }): SettingsRow => ({
          debugKey: `boardingPass_${reference}`,
          label: reference,
          rightLabel: [paxes[0]?.lastName, bookingDate].filter(Boolean).join(" - "),
          // The banner's key is the fixed "boardingPass", since the row's own debugKey contains
          // the booking reference and is not used for translation.
          onPress: () => copyToClipboard("boardingPass", reference),
        }),
      ),
    },
  ];

  return (
    <ListWithSections
      sections={sections}
      keyExtractor={({ debugKey }, index) => `${debugKey}${index}`}
      renderSectionHeader={renderSectionTitle}
    />
  );
};
