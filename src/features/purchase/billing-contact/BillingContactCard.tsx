import { useTranslation } from "react-i18next";
import { addSpacesBetween, addSymbolsBetween, keepInOnePiece } from "@/common/texts";
import type { Address } from "@/services/backend/cart/address";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { StepCard } from "@/ui/navigation/flow/StepCard";
import { BillingContactCardBlock } from "./BillingContactCardBlock";
import { isBillingContactComplete } from "./isBillingContactComplete";

interface BillingContactCardProps {
  billingContactData?: Address;
  onAddEditPressed: () => void;
  testID: string;
}

const ADD_LABEL = "translationBundle:billingContact:items:addBillingContactDetails";

export const BillingContactCard = ({
  billingContactData: contact,
  onAddEditPressed,
  testID,
}: BillingContactCardProps) => {
  const { t } = useTranslation();
  const createTestID = (part: string) => generateTestID([testID, part]);

  return (
    <StepCard
      title={t("translationBundle:billingContact:items:headline")}
      isComplete={isBillingContactComplete(contact)}
      addLabel={t(ADD_LABEL)}
      onAdd={onAddEditPressed}
      iconSide="rightIcon"
      identityTags={{ add: ADD_LABEL, edit: "translationBundle:buttons:edit" }}
      testID={testID}
      testIDs={{
        title: createTestID("headline"),
        add: createTestID("addbutton"),
        edit: createTestID("editbutton"),
      }}
    >
      {contact && (
        <>
          <BillingContactCardBlock
            label={t("translationBundle:billingContact:items:billingPerson")}
            content={addSpacesBetween([contact.firstName, contact.middleName, contact.lastName])}
            testID={createTestID("nameblock")}
          />
          <BillingContactCardBlock
            label={t("translationBundle:billingContact:items:contactDetails")}
            content={addSymbolsBetween([contact.email, keepInOnePiece(contact.mobilePhone)], ", ")}
            testID={createTestID("contactblock")}
          />
          <BillingContactCardBlock
            isLast
            label={t("translationBundle:billingContact:items:billingAddress")}
            content={addSymbolsBetween(
              [
                [contact.addressLine1, contact.postalCode, contact.city],
                [contact.federalState, t(`countries:${contact.countryId}`)],
              ].map((line) => addSymbolsBetween(line, ", ")),
              "\n",
            )}
            testID={createTestID("addressblock")}
          />
        </>
      )}
    </StepCard>
  );
};
