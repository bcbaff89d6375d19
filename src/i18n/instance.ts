import { createInstance } from "i18next";

/** The bare instance, for the modules that i18n.ts itself needs; everybody else imports `i18n` from there. */
export const i18n = createInstance();
