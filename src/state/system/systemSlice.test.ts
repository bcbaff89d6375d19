/*
 * Calls the reducer directly, without a store, to check the marked currency and what a reset
 * restores or keeps.
 */
import { ServerEnvironment } from "@/config/environments";
import { systemSlice } from "./systemSlice";

const { actions, getInitialState, reducer } = systemSlice;

test("a chosen currency counts as the user's choice", () => {
  const euro = { id: "EUR", symbol: "€", cmsKey: "currencies/EUR" };

  expect(reducer(undefined, actions.setPreferredCurrency(euro)).preferredCurrency).toEqual({
    ...euro,
    _setByUser: true,
  });
});

test("the reset gives back the state of the process's start, with its installation id", () => {
  const { installationID } = getInitialState();
  const changed = reducer(undefined, actions.setEnv(ServerEnvironment.Test));

  expect(changed.selectedEnvironment).toBe("TEST");
  // The reset writes the device's fields even when they are undefined; toEqual treats such keys as
  // missing, so the states still match.
  expect(reducer(changed, actions.reset())).toEqual(getInitialState());
  expect(reducer(changed, actions.reset()).installationID).toBe(installationID);
});

test("the reset keeps what the device has told", () => {
  const numberFormatSettings = {
    decimalSeparator: ",",
    groupingSeparator: ".",
    isPrefixCurrency: false,
    hasCurrencySpacing: true,
  };
  const told = [
    actions.setNumberFormatSettings(numberFormatSettings),
    actions.setNetworkState(true),
  ];
  // The explicit undefined is the first state, so the reducer starts from its initial one instead
  // of taking the first action for a state.
  expect([...told, actions.reset()].reduce(reducer, undefined)).toMatchObject({
    numberFormatSettings,
    isOffline: true,
  });
});
