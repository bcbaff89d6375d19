import { View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { useSingleAirport } from "../airports/useAirports";

/** City, and below it the airport; both stay empty until the airport is known. */
export const AirportLines = ({ airportId, testID }: { airportId?: string; testID?: string }) => {
  const { t } = useCmsTranslation();
  const { airport } = useSingleAirport(airportId);

  return (
    <View>
      <Text {...textLooks.strongDetail} testID={generateTestID([testID, "first_text"])}>
        {airport && t(airport.cityCmsKey)}
      </Text>
      <Text
        categoryIOS={TextCategoryIOS.FootnoteRegular}
        categoryAndroid={TextCategoryAndroid.BodyMedium}
        status="secondary"
        numberOfLines={1}
        testID={generateTestID([testID, "second_text"])}
      >
        {airport && `${t(airport.cmsKey)} (${airport.id})`}
      </Text>
    </View>
  );
};
