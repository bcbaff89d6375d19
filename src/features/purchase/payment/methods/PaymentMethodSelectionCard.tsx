/*
 * Lists the payment methods on offer as a group of radio rows and opens the one that the parent
 * names. Two steps are kept apart: a press on a row reports its type through onExpand, while the
 * add or edit button in its details reports it through onDetailSelect. The open row and the
 * pending choice live in the parent, the bank account in the store. The card itself owns just the
 * sheet about bank transfers, which it opens through a ref.
 */
import { Fragment, type ReactNode, useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { selectBankAccount } from "@/features/flight-search/shared";
import { useAppSelector } from "@/state/hooks";
import type { BottomSheetHandle } from "@/ui/components/BottomSheet";
import { Card } from "@/ui/components/Card";
import { Icon } from "@/ui/components/Icon";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import BankTransferIcon from "@/ui/illustrations/BankTransferIcon";
import SepaLogo from "@/ui/illustrations/SepaLogo";
import { PaymentMethodType } from "../PaymentMethodType";
import { BankTransferDetailsBottomSheet } from "./BankTransferDetailsBottomSheet";
import { PaymentMethodDetails } from "./PaymentMethodDetails";
import { PaymentMethodRow } from "./PaymentMethodRow";

interface PaymentMethodSelectionCardProps {
  /** What the cart can be paid by; types that the app doesn't know get no row. */
  paymentMethods: readonly string[];
  /**
   * Without it no row is open.
   */
  expandedPaymentMethod?: PaymentMethodType;
  /** The one that is being chosen. */
  pendingPaymentMethod?: PaymentMethodType;
  onExpand: (type: PaymentMethodType) => void;
  /**
   * Adding and editing both end here, so the receiver can't tell them apart by the arguments.
   */
  onDetailSelect: (type: PaymentMethodType) => unknown;
  testID?: string;
}

interface Row {
  type: PaymentMethodType;
  /** Of its texts. */
  key: string;
  /**
   * Joined to the card's own test ID to make the ID of the row.
   */
  testIDPart: string;
  mark: ReactNode;
}

const TEXTS = "translationBundle:paymentSelection";
const { gapL, radiusL } = Tokens.spacing;

const styles = StyleSheet.create({
  section: { gap: gapL },
  card: {
    padding: 0,
    borderWidth: 1,
    borderColor: Primitives.color.neutral.grey1,
    borderRadius: radiusL,
  },
  separator: { marginHorizontal: 16 },
});

/**
 * The order here is the order on the screen. The marks are created once with the module and reused
 * at each render. A new type needs an entry here and a case in PaymentMethodDetails, or its row
 * opens with nothing in it.
 */
const rows: readonly Row[] = [
  {
    type: PaymentMethodType.CreditCard,
    key: "creditCard",
    testIDPart: "credit_card",
    mark: <Icon name="CreditcardOutline" size={24} />,
  },
  {
    type: PaymentMethodType.BankTransfer,
    key: "bankTransfer",
    testIDPart: "bank_transfer",
    mark: <BankTransferIcon width={21} height={22} />,
  },
  {
    type: PaymentMethodType.Sepa,
    key: "sepa",
    testIDPart: "sepa",
    mark: <SepaLogo width={24} height={9} />,
  },
];

/** The ways to pay, one of them open at a time. */
export const PaymentMethodSelectionCard = ({
  paymentMethods,
  expandedPaymentMethod,
  pendingPaymentMethod,
  onExpand,
  onDetailSelect,
  testID,
}: PaymentMethodSelectionCardProps) => {
  const { t } = useTranslation();
  const bankAccount = useAppSelector(selectBankAccount);
  // One sheet serves the whole card; it is rendered beside the rows, so it doesn't vanish when a
  // row closes.
  const transferSheet = useRef<BottomSheetHandle>(null);
  const headline = t(`${TEXTS}:paymentHeadline`);
  // Filtering the known rows by the offered types, not the other way round, keeps the order fixed
  // and shows a type once even if it is offered twice. If the cart offers direct debit before
  // credit card, the credit card still comes first.
  const offeredRows = rows.filter(({ type }) => paymentMethods.includes(type));

  // The headline is both the visible header and the name of the radio group. A separator goes
  // before each row but the first, counted after filtering, so none is left at the edge when a
  // method is missing. The account goes to the details of each row, which use it for a direct
  // debit alone.
  return (
    <View style={styles.section}>
      <Text {...textLooks.heading} accessibilityRole="header">
        {headline}
      </Text>
      <Card
        disableShadow
        role="radiogroup"
        aria-label={headline}
        style={styles.card}
        testID={testID}
      >
        {offeredRows.map(({ type, key, testIDPart, mark }, index) => {
          // The row and its details get the same ID and differ by the parts that they add, such as
          // "name" and "intro".
          const rowID = generateTestID([testID, testIDPart]);
          return (
            <Fragment key={type}>
              {index > 0 && <Separator style={styles.separator} />}
              <PaymentMethodRow
                icon={mark}
                name={t(`${TEXTS}:paymentMethod:${key}:label`)}
                selected={type === expandedPaymentMethod}
                onSelect={() => onExpand(type)}
                testID={rowID}
              >
                <PaymentMethodDetails
                  paymentMethodType={type}
                  data={bankAccount}
                  isPending={type === pendingPaymentMethod}
                  onAdd={() => onDetailSelect(type)}
                  onEdit={() => onDetailSelect(type)}
                  onMorePress={() => transferSheet.current?.present()}
                  testID={rowID}
                />
              </PaymentMethodRow>
            </Fragment>
          );
        })}
      </Card>
      <BankTransferDetailsBottomSheet ref={transferSheet} />
    </View>
  );
};
