import { i18n } from "./instance";

/** Comes after each try to bring served texts in both languages. */
export const TEXTS_SERVED = "textsServed";

const TEXT_KEY = /^\w+(:[\w.-]+)+$/;

/**
 * Settles when a message can be shown that is either a text or the key of one: a served text may come late.
 * A key whose text never comes leaves its caller waiting, so that nobody sees it bare.
 */
export const awaitText = async (message: string): Promise<void> => {
  while (TEXT_KEY.test(message) && !i18n.exists(message)) {
    await new Promise<void>((resolve) => i18n.once(TEXTS_SERVED, resolve));
  }
};
