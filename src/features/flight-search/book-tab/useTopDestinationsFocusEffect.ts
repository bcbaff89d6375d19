import { keepPreviousData } from "@tanstack/react-query";
import { convertTimeObjectToMilliseconds } from "@/common/durations";
import {
  getCurrentLanguage,
  getSimpleLanguageCode,
  LanguageCode,
  SimplifiedLanguageCodes,
} from "@/i18n/languages";
import { optimizelyHooks } from "@/services/backend/content/optimizelyApiClient";
import { useHookWithFocusEffect } from "@/services/backend/queries/useHookWithFocusEffect";

const MAXIMUM_AGE = convertTimeObjectToMilliseconds({ minutes: 30 });

/**
 * What the content service recommends, fetched anew when the screen comes back after a while. One list
 * is kept for all languages: after a change of language it stays in the old one until then.
 */
export const useTopDestinationsFocusEffect = () => {
  const isGerman = getSimpleLanguageCode(getCurrentLanguage()) === SimplifiedLanguageCodes.de;
  const query = optimizelyHooks.useGetApitopdestinations(
    { headers: { "Accept-Language": isGerman ? LanguageCode.deDE : LanguageCode.enUS } },
    { staleTime: MAXIMUM_AGE, retry: false, placeholderData: keepPreviousData },
  );
  return useHookWithFocusEffect(query, MAXIMUM_AGE).data;
};
