/*
 * Keeps the billing contact form: react-hook-form holds the fields, a state holds the chosen
 * person, and a ref holds the changes already sent. The screen shows one field, givenNames, while
 * firstName and middleName are set behind it, so a new name goes through changeNames to keep the
 * three in step. On submit the schema tidies the values, givenNames is dropped, and the rest
 * becomes a change of the cart.
 */
import { zodResolver } from "@hookform/resolvers/zod";
import { useRef, useState } from "react";
import { useForm } from "react-hook-form";
import { splitGivenNames } from "@/common/splitGivenNames";
import { address } from "@/services/backend/cart/address";
import type { Cart, CartPax } from "@/services/backend/cart/records";
import type { UpdateCart } from "@/services/backend/cart/requestRecords";
import { billingContactSchema, createFormData, getMessage } from "./billingContactSchema";
import { findBillingPerson, OTHER_BILLING_CONTACT } from "./billingPerson";
import { createAddressUpdate } from "./createAddressUpdate";

type CustomerAddress = UpdateCart["customerAddress"];

/** Names that are too long for a middle name stay with the first one. */
const divideGivenNames = (typed: string) => {
  const givenNames = typed.trim();
  const { firstName, middleNames: middleName } = splitGivenNames(givenNames);
  return address.shape.middleName.safeParse(middleName).success
    ? { firstName, middleName }
    : { firstName: givenNames, middleName: "" };
};

/** Begins with what the cart holds when the form opens; later answers change nothing in it. */
export const useBillingContactForm = (cart: Cart | undefined) => {
  const [billingPerson, setBillingPerson] = useState(() => findBillingPerson(cart));
  // Grows with each submit and lives as long as the form; a ref, because nothing on the screen
  // depends on it.
  const sent = useRef<CustomerAddress[]>([]);
  const { control, formState, watch, setValue, setFocus, clearErrors, trigger, handleSubmit } =
    useForm({
      defaultValues: createFormData(cart?.customerAddress, billingPerson),
      mode: "onTouched",
      resolver: zodResolver(billingContactSchema, { error: getMessage }),
    });

  const changeNames = (
    givenNames: string,
    { firstName = "", middleName = "" }: Pick<CartPax, "firstName" | "middleName">,
  ) => {
    // These two are set without a check of their own. An old complaint about firstName has to be
    // cleared by hand, or givenNamesError would go on showing it.
    setValue("firstName", firstName);
    setValue("middleName", middleName);
    clearErrors("firstName");
    // Last, as it has the whole form checked.
    setValue("givenNames", givenNames, { shouldValidate: true });
  };
  const changeGivenNames = (typed: string) => changeNames(typed, divideGivenNames(typed));

  const chooseBillingPerson = (choice: string | null) => {
    const passenger = cart?.pax?.find(({ id }) => id === choice);
    // An id that fits no passenger changes the choice but leaves the names alone. No choice, or
    // the other contact, empties them; a passenger's names go straight to firstName and
    // middleName, and givenNames stays empty.
    if (passenger || !choice || choice === OTHER_BILLING_CONTACT) {
      setValue("lastName", passenger?.lastName ?? "");
      changeNames("", passenger ?? {});
    }
    setBillingPerson(choice);
  };

  const changeCountry = (countryId: string) => {
    // Emptied before the country is set, so that the check started there no longer sees the old
    // state.
    if (countryId !== "US") setValue("federalState", "");
    setValue("countryId", countryId, { shouldValidate: true });
  };

  const { errors, isValid } = formState;
  const [givenNames, countryId] = watch(["givenNames", "countryId"]);
  return {
    control,
    setFocus,
    isValid,
    givenNames,
    givenNamesError: (errors.givenNames ?? errors.firstName)?.message,
    countryId,
    countryError: errors.countryId?.message,
    billingPerson,
    chooseBillingPerson,
    changeGivenNames,
    // An empty givenNames is left out before the check and passes as optional, so a complaint
    // about a missing name can only come from firstName, which is therefore checked as well.
    finishGivenNames: () => {
      changeGivenNames(givenNames.trim());
      void trigger("firstName");
    },
    changeCountry,
    /** Hands over the change of the cart, unless something is wrong. */
    submit: (send: (customerAddress: CustomerAddress) => void) =>
      handleSubmit(({ givenNames: _givenNames, ...contact }) => {
        // An earlier save may still be on its way, or have failed.
        const change = createAddressUpdate(contact, [cart?.customerAddress, ...sent.current]);
        // Noted before sending, so it counts whatever the outcome. If a first submit adds a
        // company and a second removes it before the cart shows it, only this list makes the
        // second one send company as null.
        sent.current.push(change);
        send(change);
      })(),
  };
};

export type BillingContactForm = ReturnType<typeof useBillingContactForm>;
