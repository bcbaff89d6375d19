/*
 * Puts a flight's baggage into words: getHandBaggage gives a weight as text for the banner, and
 * GetBaggage draws the hold baggage as a count and a total, or one sentence when there is no
 * weight.
 */
import { useTranslation } from "react-i18next";
import { toNameCase } from "@/common/names";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { textLooks } from "@/ui/design-system/typography";
import type { FreeBaggage } from "../records/SegmentExtras";
import { ExtraItemComponent } from "./ExtraItemComponent";

/** Undefined while nothing is known of it. */
export const getHandBaggage = ({ weightCarryOnKG }: FreeBaggage): string | undefined =>
  weightCarryOnKG > 0 ? `${weightCarryOnKG} kg` : undefined;

/** The hold baggage of all passengers, free and booked. */
export const GetBaggage = ({ weightKG, quantity, carrierInfoSupplied }: FreeBaggage) => {
  const { t } = useTranslation();

  // A weight of 148 and a quantity of 7 show "Hold Baggage X 7" and "Total: 148 kg"; toNameCase
  // turns the small x into a capital.
  if (weightKG > 0) {
    return (
      <>
        <ExtraItemComponent
          name={toNameCase(`${t("general:baggage_hold")} x ${quantity}`)}
          suppressDivider
        />
        <Spacer size="gapS" />
        <Text {...textLooks.heading}>{`${t("general:total")}: ${weightKG} kg`}</Text>
      </>
    );
  }

  // Without a weight, only a carrier that supplied its rules lets the text say there is no
  // baggage. Otherwise it refers to the partner airline.
  const text = carrierInfoSupplied ? "msg_no_baggage" : "msg_baggage_partner";
  return <ExtraItemComponent name={t(`general:${text}`)} suppressDivider />;
};
