/*
 * Shows a place as two texts, the city and below it the airport's name with its code. Both are
 * taken from the airport found for the id, and from the translated texts for that id as long as
 * the lookup gives none.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { addAirportCode, getAirportCity, getAirportName } from "@/i18n/airportNames";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { translateAirport } from "../airports/airportRules";
import { useSingleAirport } from "../airports/useAirports";

/** City, and below it the airport. */
export const AirportLines = ({
  airportId = "",
  testID,
}: {
  airportId?: string;
  testID?: string;
}) => {
  const { t } = useTranslation();
  const { airport } = useSingleAirport(airportId);
  const known = airport && translateAirport(t)(airport);
  // An empty city falls back like a missing one, hence || in place of ??.
  const city = known?.city || getAirportCity(t, airportId);
  // Where this equals the city, the second text stays empty, so that the same words don't stand
  // twice.
  const name = addAirportCode(known?.name || getAirportName(t, airportId), airportId);

  return (
    <View>
      <Text {...textLooks.strongDetail} testID={generateTestID([testID, "first_text"])}>
        {city}
      </Text>
      <Text
        categoryIOS={TextCategoryIOS.FootnoteRegular}
        categoryAndroid={TextCategoryAndroid.BodyMedium}
        status="secondary"
        numberOfLines={1}
        testID={generateTestID([testID, "second_text"])}
      >
        {name !== city && name}
      </Text>
    </View>
  );
};
