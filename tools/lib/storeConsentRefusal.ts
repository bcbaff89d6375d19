/** Runs in the page: the decision that the app finds stored, as if it had been made at an earlier start. */
export const storeConsentRefusal = () => {
  const key = "settings:consent:decision";
  const decision = { settingsId: "sandbox-consent", consents: [] };
  if (!localStorage.getItem(key)) localStorage.setItem(key, JSON.stringify(decision));
};
