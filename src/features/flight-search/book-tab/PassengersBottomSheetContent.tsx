/*
 * Fills the bottom sheet in which the travellers are counted, with one row and counter per
 * passenger type. Counts live in the store: a tap dispatches the new count, and the selector then
 * delivers the rows, the total and the limits for the next render. Local state remembers only
 * which type was changed last, which decides where the group banner stands.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { CustomBottomSheetFlatList } from "@/ui/components/BottomSheet";
import { Counter } from "@/ui/components/Counter";
import { DismissButton } from "@/ui/components/DismissButton";
import { Item } from "@/ui/components/Item";
import { Spacer } from "@/ui/components/Spacer";
import { useBottomSheetAnalyticsLogger } from "@/ui/components/tracking";
import { selectPaxSelection } from "../selectors/selectors";
import type { PassengerCounts } from "../state/FlightSearchSelectedData";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { convertPassengersToAnalyticsString } from "./convertPassengersToAnalyticsString";
import { GroupBanner } from "./GroupBanner";
import { PassengerBanner } from "./PassengerBanner";

type PassengerType = keyof PassengerCounts;

/**
 * Applies to the sum of all passenger types, not to a single one.
 */
const GREATEST_NUMBER = 9;

/** Who travels; every change holds at once. */
export const PassengersBottomSheetContent = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { pax, paxCountArray, totalPax } = useAppSelector(selectPaxSelection);
  // Undefined until the first change; until then a full selection shows its group banner in the
  // footer instead of below a row.
  const [lastChangedPaxType, setLastChangedPaxType] = useState<PassengerType>();
  useBottomSheetAnalyticsLogger({
    category: "passenger",
    paxRef: useNewestRef(convertPassengersToAnalyticsString(pax)),
  });

  const isFull = totalPax >= GREATEST_NUMBER;
  // Infants can't outnumber adults: with 2 adults the infant counter ends at 2. Types without an
  // entry are bound only by the total.
  const limits: Partial<Record<PassengerType, { minimum?: number; maximum?: number }>> = {
    adults: { minimum: 1 },
    infants: { maximum: pax.adults },
  };

  const change = (id: PassengerType, count: number) => {
    setLastChangedPaxType(id);
    dispatch(flightSearchSlice.actions.updateSelectedPax({ [id]: count }));
  };

  // Rows depend on lastChangedPaxType, which isn't part of data, so extraData has to carry it for
  // the list to render them again.
  return (
    <CustomBottomSheetFlatList
      header={t("general:passengers")}
      data={paxCountArray}
      extraData={lastChangedPaxType}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, count } }) => {
        // Going from 8 to 9 travellers by adding an adult puts the group banner right below the
        // adults row. The infants banner appears as soon as both counts are equal, for example 1
        // and 1.
        return (
          <>
            <Item
              pressable={false}
              label={t(`general:passenger_${id}`)}
              description={t(`general:passenger_${id}_age`)}
              rightChildren={
                <Counter
                  {...limits[id]}
                  label={t(`general:passenger_${id}`)}
                  value={count}
                  increaseDisabled={isFull}
                  onIncrease={() => change(id, count + 1)}
                  onDecrease={() => change(id, count - 1)}
                />
              }
            />
            {isFull && lastChangedPaxType === id && <GroupBanner />}
            {id === "infants" && count === pax.adults && (
              <PassengerBanner
                alert="infants"
                description={t("general:passenger_infants_acccompanied")}
              />
            )}
          </>
        );
      }}
      ListFooterComponent={
        <>
          {isFull && !lastChangedPaxType && (
            <>
              <Spacer />
              <GroupBanner />
            </>
          )}
          <DismissButton />
        </>
      }
    />
  );
};
