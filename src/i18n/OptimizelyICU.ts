import type { i18n as Instance, ThirdPartyModule, TOptions } from "i18next";
import { IntlMessageFormat } from "intl-messageformat";

/** The one namespace whose texts are ICU messages. */
export const OPTIMIZELY_NAMESPACE = "translationBundle";
/** Its built-in texts alone: served groups take the place of whole ones there. */
export const BUILT_IN_BUNDLE = "builtInTranslationBundle";

const messages = new Map<string, IntlMessageFormat>();

const parseMessage = (text: string, language: string) => {
  const cacheKey = `${language}:${text}`;
  const message =
    messages.get(cacheKey) ?? new IntlMessageFormat(text, language, undefined, { ignoreTag: true });
  messages.set(cacheKey, message);
  return message;
};

let interpolator: Instance["services"]["interpolator"];
let getResource: Instance["getResource"];

/** Formats the texts of "translationBundle" as ICU messages, all others with their {{placeholders}}. */
export const OptimizelyICU = {
  type: "i18nFormat" as ThirdPartyModule["type"],
  handleAsObject: true,

  init: (instance: Instance) => {
    interpolator = instance.services.interpolator;
    getResource = (...place) => instance.getResource(...place);
  },

  /** What a language's served texts lack is looked for in its built-in ones before any other language. */
  getResource: (...[language, namespace, key, options]: Parameters<Instance["getResource"]>) =>
    getResource(language, namespace, key, options) ??
    (namespace === OPTIMIZELY_NAMESPACE
      ? getResource(language, BUILT_IN_BUNDLE, key, options)
      : undefined),

  parse: (text: string, values: TOptions, language: string, namespace?: string) => {
    if (namespace !== OPTIMIZELY_NAMESPACE) {
      return interpolator ? interpolator.interpolate(text, values, language, {}) : text;
    }
    try {
      return parseMessage(text, language).format(values);
    } catch {
      // A broken message or a missing argument: the text as it stands tells more than none.
      return text;
    }
  },
};
