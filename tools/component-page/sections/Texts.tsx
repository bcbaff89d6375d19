/*
 * Shows the app's typography: a line for each text category, then the statuses, bold and
 * translated text, bullet points and a pressable text. It has no state and renders from the design
 * system's own list of categories, so a category added there appears here without a change.
 */
import { View } from "react-native";
import { BoldText } from "@/ui/components/BoldText";
import { BulletPointList } from "@/ui/components/BulletPointList";
import { MarkupTranslatedText } from "@/ui/components/MarkupTranslatedText";
import { Text, type TextStatus } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid } from "@/ui/design-system/typography";
import { Specimen } from "../Specimen";

/**
 * The inverted status is left out of this list because it needs a dark ground; it is rendered on
 * its own in a padded box with an inverse background.
 */
const statuses: TextStatus[] = ["regular", "secondary", "ghost", "error", "success"];

const gate = "Gate B24";

/**
 * The sample line has accents above letters and a stroke through one, which shows clipped or
 * missing glyphs. One translated value contains "<1>", text that looks like a markup tag, to show
 * how inserted values are treated next to real markup.
 */
export const Texts = () => (
  <>
    {Object.values(TextCategoryAndroid).map((category) => (
      <Text key={category} categoryAndroid={category} spacing="gapS">
        {category} · Zürich–Łódź 14:35
      </Text>
    ))}
    <Specimen state="statuses">
      {statuses.map((status) => (
        <Text key={status} status={status}>
          {status}
        </Text>
      ))}
      <View style={{ backgroundColor: Tokens.background.inversePrimary, padding: 8 }}>
        <Text status="inverted">inverted</Text>
      </View>
    </Specimen>
    <Specimen state="bold, in a line of a translation">
      <BoldText>{gate}</BoldText>
      <MarkupTranslatedText i18nKey="general:err_no_results" values={{ value: "Łódź <1>" }} />
      <MarkupTranslatedText
        i18nKey="general:defeeder_from_to"
        values={{ from: "Zürich", to: "Mallorca" }}
        textProps={{ categoryAndroid: "body-large" }}
        boldCategory={{ categoryAndroid: "title-medium" }}
      />
      <MarkupTranslatedText i18nKey="general:defeeder_posttext" />
    </Specimen>
    <Specimen state="bullet points">
      <BulletPointList
        items={[
          "One piece of hand luggage",
          "A seat reservation that can be changed until check-in closes",
        ]}
        categoryAndroid="body-medium"
      />
    </Specimen>
    <Specimen state="pressable">
      <Text role="link" onPress={() => {}}>
        A text that can be pressed
      </Text>
    </Specimen>
  </>
);
