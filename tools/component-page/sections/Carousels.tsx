/*
 * Shows the carousel in three situations: moved from outside by a button, opened at a later card,
 * and with one card alone. The cards are made-up flights numbered from 1, with a press counter to
 * show that presses get through the carousel.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/components/Button";
import { Card } from "@/ui/components/Card";
import { Carousel } from "@/ui/components/Carousel";
import { Text } from "@/ui/components/Text";
import { Specimen } from "../Specimen";

const styles = StyleSheet.create({ screen: { marginHorizontal: 8 }, card: { gap: 12 } });

/**
 * start is an index from 0 while the flights count from 1, so start 1 opens at flight 2. Left out,
 * it leaves the choice to Carousel.
 */
const Legs = ({ count, start }: { count: number; start?: number }) => {
  const { t } = useTranslation();
  const [presses, setPresses] = useState(0);

  return (
    <View style={styles.screen}>
      <Carousel
        data={Array.from({ length: count }, (_, leg) => leg + 1)}
        activeIndex={start}
        renderItem={({ item }) => (
          <Card style={styles.card} onPress={() => setPresses(presses + 1)}>
            <Text categoryAndroid="title-medium">
              {t("general:flight", { flightNumber: item })}
            </Text>
            <Text>{t("general:msg_checkin_opens_24hr")}</Text>
            <Button label={`${t("general:read_more")} (${presses})`} />
          </Card>
        )}
      />
    </View>
  );
};

export const Carousels = () => {
  const { t } = useTranslation();
  // Swiping isn't written back here. Once this is 2, another press sets the same value and changes
  // nothing.
  const [active, setActive] = useState(0);

  return (
    <>
      <Specimen state="the button goes to the third">
        <Legs count={4} start={active} />
        <Button label={t("general:continue")} onPress={() => setActive(2)} />
      </Specimen>
      <Specimen state="opens at the second">
        <Legs count={3} start={1} />
      </Specimen>
      <Specimen state="one alone">
        <Legs count={1} />
      </Specimen>
    </>
  );
};
