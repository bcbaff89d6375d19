/*
 * Builds the label, age hint, headline and subline of the form for one passenger. An adult gets a
 * number added to the label, while a child or infant gets a headline that names the adult beside
 * them. That adult is found by position, so the result depends on the order of the list.
 */
import type { TFunction } from "i18next";
import { addSpacesBetween } from "@/common/texts";
import { PaxTypeId } from "@/services/backend/cart/enumerations";
import type { CartPax } from "@/services/backend/cart/records";
import { getPassengerTypeTranslationKey } from "./passengerRules";

/** Children and infants are shared out among the adults, one after the other; the first takes the rest. */
const findAccompanyingAdult = (
  passenger: CartPax | undefined,
  passengers: readonly CartPax[],
  adults: readonly CartPax[],
) => {
  // Counted within the passenger's own type. With two adults, children 0 and 1 get adults 0 and 1,
  // while child 2 finds no adults[2] and falls back to the first.
  const place = passengers
    .filter(({ paxTypeId }) => paxTypeId === passenger?.paxTypeId)
    .findIndex(({ id }) => id === passenger?.id);
  return adults[place] ?? adults[0];
};

/** How the form speaks of the passenger it asks about. */
export const getPassengerFormTexts = (
  t: TFunction,
  passenger: CartPax | undefined,
  passengers: readonly CartPax[] = [],
) => {
  const type = passenger?.paxTypeId ?? PaxTypeId.ADULT;
  const adults = passengers.filter(({ paxTypeId }) => paxTypeId === PaxTypeId.ADULT);
  const typeKey = getPassengerTypeTranslationKey(type);
  const typeText = t(`translationBundle:pax:types:${typeKey}`);
  const texts = {
    typeLabel: typeText,
    ageHint: t(`translationBundle:pax:age:${typeKey}`),
    headline: t("translationBundle:addPassengerDetails:headline"),
    subline: t("translationBundle:addPassengerDetails:subline"),
  };

  if (type === PaxTypeId.ADULT) {
    // A passenger who is not in the list gives -1 + 1 = 0, and then false goes in place of a
    // number.
    const place = adults.findIndex(({ id }) => id === passenger?.id) + 1;
    return { ...texts, typeLabel: addSpacesBetween([typeText, place > 0 && place]) };
  }
  if (type === PaxTypeId.ADOLESCENT) return texts;

  const adult = findAccompanyingAdult(passenger, passengers, adults);
  const adultPlace = adult ? adults.indexOf(adult) + 1 : 1;
  // An empty first name falls back too, giving for example "Adult 2".
  const adultName = adult?.firstName || `${t("translationBundle:pax:types:adult")} ${adultPlace}`;
  const group = type === PaxTypeId.CHILD ? "Child" : "Infant";
  return {
    ...texts,
    headline: t(`translationBundle:addPassengerDetails:headline${group}`, { adult: adultName }),
    subline: `${t(`translationBundle:addPassengerDetails:info${group}`)}\n\n${texts.subline}`,
  };
};
