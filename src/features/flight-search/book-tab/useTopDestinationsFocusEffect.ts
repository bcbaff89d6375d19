import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { convertTimeObjectToMilliseconds } from "@/common/durations";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { recordOf, text } from "@/common/schemas";
import {
  getCurrentLanguage,
  getSimpleLanguageCode,
  LanguageCode,
  SimplifiedLanguageCodes,
} from "@/i18n/languages";
import {
  optimizelyApiClient,
  optimizelyHooks,
} from "@/services/backend/content/optimizelyApiClient";
import { useHookWithFocusEffect } from "@/services/backend/queries/useHookWithFocusEffect";
import { useServiceQuery } from "@/services/backend/typed-client/useServiceQuery";
import { entriesOf } from "@/services/entriesOf";

const MAXIMUM_AGE = convertTimeObjectToMilliseconds({ minutes: 30 });

const readDestination = recordOf(
  {},
  { headline: text, subline: text, airportCode: text, imageLink: text },
);
const readDestinations = recordOf({}, { items: entriesOf("useTopDestinations", readDestination) });

/**
 * What the content service recommends, by language, fetched anew when the screen comes back after a while.
 * The last answer stays until another one is there.
 */
export const useTopDestinationsFocusEffect = () => {
  const isGerman = getSimpleLanguageCode(getCurrentLanguage()) === SimplifiedLanguageCodes.de;
  const language = isGerman ? LanguageCode.deDE : LanguageCode.enUS;
  const query = useServiceQuery(
    [...optimizelyHooks.getKeyByPath("get", "/api/topdestinations"), language],
    () => optimizelyApiClient.getApitopdestinations({ headers: { "Accept-Language": language } }),
    // Reads the stored answer of an earlier start, too.
    { staleTime: MAXIMUM_AGE, retry: false, select: readDestinations },
  );
  const newestQuery = useNewestRef(query);
  useFocusEffect(
    useCallback(() => {
      // Without a first answer there is no age that could ask for another.
      const { isLoadingError, refetch } = newestQuery.current;
      if (isLoadingError) void refetch();
    }, [newestQuery]),
  );
  useHookWithFocusEffect(query, MAXIMUM_AGE);

  const { data } = query;
  const [lastAnswer, setLastAnswer] = useState(data);
  if (data && data !== lastAnswer) setLastAnswer(data);
  return data ?? lastAnswer;
};
