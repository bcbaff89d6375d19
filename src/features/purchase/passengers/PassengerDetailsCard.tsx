/*
 * Sums up one passenger as a card with a title, gender and date of birth. Whether the details are
 * complete decides the title, the state of the `StepCard` and the end of its test id, so the three
 * can't disagree. The card changes nothing itself: a press is passed to the parent together with
 * the title on display.
 */
import { useTranslation } from "react-i18next";
import { FLIGHT_BOOK_PASSENGER_BIRTH_DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateOnly } from "@/common/dates";
import { addSymbolsBetween } from "@/common/texts";
import type { CartPax } from "@/services/backend/cart/records";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { textLooks } from "@/ui/design-system/typography";
import { StepCard } from "@/ui/navigation/flow/StepCard";
import {
  formatPassengerFullNameWithTitle,
  formatPassengerTypeTitle,
  getPassengerTitleTranslationKey,
  getPassengerTypeTranslationKey,
  isPassengerDetailsComplete,
} from "./passengerRules";

interface PassengerDetailsCardProps {
  pax: CartPax;
  /** The place among the passengers of the same type. */
  index: number;
  /**
   * Counts only passengers of this card's type, just as `index` does. In a cart with two adults
   * and one child, the second adult has index 1 and a total of 2, the child index 0 and a total of
   * 1.
   */
  totalPaxTypeCount: number;
  /** Gets the title that the card shows. */
  onAddEditPress: (title: string) => void;
  /**
   * Stem for the ids of the card, its title, its buttons and its text; it has to differ between
   * cards for tests to tell them apart.
   */
  testID: string;
}

/**
 * Kept as a key because it is used in two ways: translated as the label of the add button, and
 * untranslated as its identity tag.
 */
const ADD_LABEL = "translationBundle:passengerDetails:items:addPassengerDetails";

export const PassengerDetailsCard = ({
  pax,
  index,
  totalPaxTypeCount,
  onAddEditPress,
  testID,
}: PassengerDetailsCardProps) => {
  const { t } = useTranslation();
  const isComplete = isPassengerDetailsComplete(pax);
  // Without a key for the title no translation is looked up, and the name is formatted with that
  // empty value instead.
  const titleKey = getPassengerTitleTranslationKey(pax.title);
  const title = isComplete
    ? formatPassengerFullNameWithTitle(
        pax,
        titleKey && t(`translationBundle:pax:academicTitle:${titleKey}`),
      )
    : formatPassengerTypeTitle(
        t(`translationBundle:pax:types:${getPassengerTypeTranslationKey(pax.paxTypeId)}`),
        index,
        totalPaxTypeCount,
      );

  return (
    <StepCard
      title={title}
      isComplete={isComplete}
      addLabel={t(ADD_LABEL)}
      onAdd={() => onAddEditPress(title)}
      iconSide="rightIcon"
      identityTags={{ add: ADD_LABEL, edit: "translationBundle:buttons:edit" }}
      testID={generateTestID([testID, isComplete ? "completed" : "empty"])}
      testIDs={{
        title: generateTestID([testID, "passenger_display_name"]),
        add: generateTestID([testID, "add_button"]),
        edit: generateTestID([testID, "edit_button"]),
      }}
    >
      <Text {...textLooks.body} testID={generateTestID([testID, "gender_birth_date"])}>
        {addSymbolsBetween(
          [
            pax.gender && t(`translationBundle:pax:gender:${pax.gender.toLowerCase()}`),
            getFormattedDateOnly(pax.dateOfBirth, FLIGHT_BOOK_PASSENGER_BIRTH_DATE_FORMAT),
          ],
          ", ",
        )}
      </Text>
    </StepCard>
  );
};
