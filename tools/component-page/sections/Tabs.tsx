/*
 * Shows segmented controls, tabs and flip cards, wired together through a few values held in one
 * component. The enabled segments and the tabs share one selected index, so a press on one moves
 * the others too. The card faces are built once per render and handed to several cards, which
 * therefore show the same press count. A separate button turns the refreshing state of the first
 * card on and off.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { Button } from "@/ui/components/Button";
import { FlipCardWithSegment } from "@/ui/components/FlipCardWithSegment";
import { SegmentedControl } from "@/ui/components/SegmentedControl";
import { TabControl } from "@/ui/components/TabControl";
import { Text } from "@/ui/components/Text";
import { Specimen } from "../Specimen";

const styles = StyleSheet.create({ gap: { gap: 12 } });

export const Tabs = () => {
  const { t } = useTranslation();
  // Ranges from 0 to 2 because of the three cabins. The control with two directions takes the
  // remainder by 2, so the third cabin, index 2, shows there as direction 0 instead of pointing
  // past its values.
  const [selected, setSelected] = useState(0);
  // Kept outside the faces, so a press on the front is counted on the back too, and the count does
  // not depend on which face is showing.
  const [presses, setPresses] = useState(0);
  const [isRefreshing, setIsRefreshing] = useState(false);
  // These serve as segment labels and as the headings of the faces, so index 0 belongs to the
  // front and 1 to the back. The card with one face gets a slice with just the first label.
  const directions = [t("general:calendar_outbound"), t("general:calendar_inbound")];
  const cabins = ["ECONOMY", "PREMIUM", "BUSINESS"].map((id) =>
    t(`translationBundle:compartments:${id}`),
  );
  const text = t("general:msg_checkin_opens_24hr");
  const front = (
    <>
      <Text categoryAndroid="title-medium">{directions[0]}</Text>
      <Text>{text}</Text>
      <Button
        label={`${t("general:read_more")} (${presses})`}
        onPress={() => setPresses(presses + 1)}
      />
    </>
  );
  // Four copies of the text make this face taller than the front, which shows how a card copes
  // with faces of unequal height.
  const back = (
    <>
      <Text categoryAndroid="title-medium">{directions[1]}</Text>
      <Text>{`${text} ${text} ${text} ${text}`}</Text>
      <Button
        label={`${t("general:close")} (${presses})`}
        onPress={() => setPresses(presses + 1)}
      />
    </>
  );

  return (
    <>
      <Specimen state="segments: two, three, disabled">
        <SegmentedControl
          testID="directions"
          values={directions}
          selectedIndex={selected % 2}
          onChange={setSelected}
        />
        <SegmentedControl values={cabins} selectedIndex={selected} onChange={setSelected} />
        <SegmentedControl disabled values={cabins} selectedIndex={1} onChange={setSelected} />
      </Specimen>
      <Specimen state="tabs">
        <TabControl values={cabins} selectedIndex={selected} onChange={setSelected} />
      </Specimen>
      <Specimen state="cards with two faces: with tabs, starting with the back, without tabs">
        <FlipCardWithSegment
          front={front}
          back={back}
          segmentValues={directions}
          refreshing={isRefreshing}
          panelStyle={styles.gap}
        />
        <Button label={t("general:done")} onPress={() => setIsRefreshing(!isRefreshing)} />
        <FlipCardWithSegment
          front={front}
          back={back}
          segmentValues={directions}
          preselectedIndex={1}
          disabledFlip
          panelStyle={styles.gap}
        />
        <FlipCardWithSegment front={front} back={back} panelStyle={styles.gap} />
      </Specimen>
      <Specimen state="card with one face">
        <FlipCardWithSegment
          front={front}
          segmentValues={directions.slice(0, 1)}
          panelStyle={styles.gap}
        />
      </Specimen>
    </>
  );
};
