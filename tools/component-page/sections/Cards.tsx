/*
 * Shows cards, separators, teasers and deletable rows, grouped in specimens by use. Pressing and
 * deleting work through state held here: a number in a card's title shows that a press has
 * arrived, and a row goes once it reports its deletion. Most texts are translated, while place
 * names and prices are fixed. The teasers' picture is a data URL and needs no network.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { Card, ChevronRightCard } from "@/ui/components/Card";
import { Deleteable } from "@/ui/components/Deleteable";
import { Icon } from "@/ui/components/Icon";
import { DottedSeparator, Separator } from "@/ui/components/Separator";
import { Teaser } from "@/ui/components/Teaser";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { coast } from "../coast";
import { Specimen } from "../Specimen";

const { spacing } = Tokens;

/**
 * The teasers' negative margin cancels the padding that the page puts around a section, so the row
 * scrolls right to the edges. The row's own padding of the same size then brings its cards back in
 * line, with more room below.
 */
const styles = StyleSheet.create({
  cards: { gap: spacing.gapL },
  teasers: { margin: -spacing.gapL },
  teaserRow: { gap: spacing.gapL, padding: spacing.gapL, paddingBottom: spacing.gapXxl },
  tall: { height: 120 },
});

/**
 * Rows that really disappear. Each keeps its number as its key, so deleting 2 leaves [1, 3] and
 * row 3 stays the same instance. Row 3 also shows deletion with the animation disabled. Deleted
 * rows return when the section is mounted anew.
 */
const DeleteableRows = () => {
  const { t } = useTranslation();
  const [rows, setRows] = useState([1, 2, 3]);
  // One count for the three rows: pressing any of them raises the number in each title.
  const [presses, setPresses] = useState(0);

  return (
    <View style={styles.cards}>
      {rows.map((row) => (
        <Deleteable
          key={row}
          testID={`row-${row}`}
          disableAnimation={row === 3}
          onDelete={() => setRows((kept) => kept.filter((other) => other !== row))}
        >
          <Card onPress={() => setPresses(presses + 1)}>
            <Text categoryAndroid="title-medium">{`${t("general:delete")} ${row} (${presses})`}</Text>
            <Text status="secondary">{t("general:msg_checkin_opens_24hr")}</Text>
          </Card>
        </Deleteable>
      ))}
    </View>
  );
};

export const Cards = () => {
  const { t } = useTranslation();
  // Shared by the pressable card, the cards that lead on and the teasers. Pressing any of them
  // raises the number in the pressable card's title, the one place that shows it.
  const [presses, setPresses] = useState(0);
  // Counting from the latest state rather than the rendered one keeps two presses before the next
  // render from counting as one.
  const press = () => setPresses((count) => count + 1);
  const title = t("general:read_more");
  const text = <Text>{t("general:msg_checkin_opens_24hr")}</Text>;

  return (
    <>
      <Specimen state="card">
        <View style={styles.cards}>
          <Card>{text}</Card>
          <Card onPress={press} testID="pressable-card">
            <Text categoryAndroid="title-medium">{`${title} (${presses})`}</Text>
            {text}
          </Card>
          <Card showBorder>{text}</Card>
          <Card centered style={styles.tall}>
            {text}
          </Card>
          <Card disableShadow notRounded style={{ backgroundColor: Tokens.background.info }}>
            {text}
          </Card>
        </View>
      </Specimen>
      <Specimen state="with a header: rounded, square, centred, bordered">
        <View style={styles.cards}>
          <Card header={<Text categoryAndroid="title-medium">{title}</Text>}>
            {text}
            <DottedSeparator style={{ marginVertical: 12 }} />
            {text}
            <Separator card style={{ marginVertical: 12 }} />
            {text}
          </Card>
          <Card notRounded header={<Text categoryAndroid="title-medium">{title}</Text>}>
            {text}
          </Card>
          <Card centered showBorder header={<Text categoryAndroid="title-medium">{title}</Text>}>
            <Text>ZRH</Text>
          </Card>
        </View>
      </Specimen>
      <Specimen state="card that leads on">
        <View style={styles.cards}>
          <ChevronRightCard text={title} onPress={press} />
          <ChevronRightCard
            text={t("general:msg_checkin_opens_24hr")}
            iconLeft={<Icon name="Plane" />}
            onPress={press}
          />
        </View>
      </Specimen>
      <Specimen state="teasers: picture, long texts, no picture">
        <ScrollView horizontal style={styles.teasers} contentContainerStyle={styles.teaserRow}>
          <Teaser url={coast} headline="Mallorca" subline="ab 49 €" showIcon onPress={press} />
          <Teaser
            url={coast}
            headline="Santa Cruz de Tenerife"
            subline={t("general:read_more")}
            showIcon
            onPress={press}
          />
          <Teaser headline="Punta Cana" subline="ab 399 €" showIcon={false} onPress={press} />
        </ScrollView>
      </Specimen>
      <Specimen state="rows to be deleted: drag them to the left or use the Tab key">
        <DeleteableRows />
      </Specimen>
    </>
  );
};
