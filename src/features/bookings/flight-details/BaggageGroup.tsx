/*
 * Draws the baggage card of a flight and, once it is pressed, a banner about hand baggage below
 * it. The flag carrierInfoSupplied decides whether the card has an info icon, a press handler and
 * an expanded state at all. GetBaggage fills the card with the hold baggage, while getHandBaggage
 * supplies the banner's weight.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StackScreen, TabScreen } from "@/navigation/routeNames";
import { Banner } from "@/ui/components/Banner";
import { Icon } from "@/ui/components/Icon";
import { Spacer } from "@/ui/components/Spacer";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { FreeBaggage } from "../records/SegmentExtras";
import { ExtraItemContainer } from "./ExtraItemContainer";
import { GetBaggage, getHandBaggage } from "./GetBaggage";

/** Pressed, it tells of the hand baggage, for which the carrier has to have named its rules. */
export const BaggageGroup = ({ baggage }: { baggage: FreeBaggage }) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const [isBannerOpen, setBannerOpen] = useState(false);
  // Undefined when no weight above zero is known; the banner then has its title but no
  // description.
  const handBaggage = getHandBaggage(baggage);
  const hasRules = baggage.carrierInfoSupplied;
  // The state alone does not suffice: if a refresh brings baggage without the carrier's rules, the
  // banner goes although isBannerOpen stays true.
  const isOpen = hasRules && isBannerOpen;

  return (
    <>
      <ExtraItemContainer
        icon="AddBags"
        title={t(`routes:${StackScreen.Baggage}`)}
        titleDecorator={hasRules ? <Icon name="Info" /> : undefined}
        onPress={hasRules ? () => setBannerOpen(!isBannerOpen) : undefined}
        aria-expanded={hasRules ? isOpen : undefined}
      >
        <GetBaggage {...baggage} />
      </ExtraItemContainer>
      {isOpen && (
        <>
          <Spacer />
          <Banner
            title={t("general:msg_baggage32")}
            description={handBaggage && `${t("general:msg_baggage_hand")}: ${handBaggage}`}
            readMoreButtonProps={{
              // With initial set to false, the tab keeps its own first screen beneath the baggage
              // page, so going back leads there.
              onPress: () =>
                navigate(TabScreen.MORE, { screen: StackScreen.Baggage, initial: false }),
            }}
          />
          <Spacer />
        </>
      )}
    </>
  );
};
