/*
 * Lays out components that mark a status or show facts at a glance: banners, badges, tags,
 * struck-through text, cabin stripes and the flight info panel. Nothing here holds state; two
 * translated texts are reused across the specimens, and the rest is fixed sample data.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { AlertBadge } from "@/ui/components/AlertBadge";
import { Banner } from "@/ui/components/Banner";
import { FlightInfoPanel } from "@/ui/components/FlightInfoPanel";
import { StrikeThrough } from "@/ui/components/StrikeThrough";
import { Stripes } from "@/ui/components/Stripes";
import { Tag } from "@/ui/components/Tag";
import { Text } from "@/ui/components/Text";
import { Specimen } from "../Specimen";

/**
 * Without the const assertion the direction would widen to a plain string, which the style type of
 * a View does not accept. The object is shared by two rows, one of which adds its own alignment in
 * a style array.
 */
const row = { flexDirection: "row", gap: 12 } as const;

/**
 * The banners differ in which parts they get: title and description, description alone, title
 * alone, and both with a read-more button. That button's handler is empty because just its look is
 * wanted here. The second flight panel has no duration, to show the layout without one.
 */
export const StatusMarks = () => {
  const { t } = useTranslation();
  const title = t("general:alert");
  const description = t("general:msg_check_before_submitting");

  return (
    <>
      <Specimen state="banners">
        <Banner title={title} description={description} />
        <Banner status="warning" description={description} />
        <Banner status="success" title={title} />
        <Banner
          status="error"
          title={title}
          description={description}
          readMoreButtonProps={{ onPress: () => {} }}
        />
      </Specimen>
      <Specimen state="alert badges">
        <AlertBadge status="error" label={t("general:msg_flight_cancelled")} />
        <AlertBadge status="warning" rounded icon="TimerOutline" label={title} />
      </Specimen>
      <Specimen state="tags">
        <View style={row}>
          <Tag label="Economy" />
          <Tag type="warning" label={title} />
          <Tag type="success" label={t("general:done")} />
        </View>
      </Specimen>
      <Specimen state="struck through, stripes of a cabin">
        <View style={[row, { alignItems: "center" }]}>
          <StrikeThrough>
            <Text categoryAndroid="headline-small">14:35</Text>
          </StrikeThrough>
          <Stripes />
          <Stripes isBusiness count={3} />
        </View>
      </Specimen>
      <Specimen state="flight info panel">
        <FlightInfoPanel origin="ZRH" destination="PMI" duration="2h 05m" />
        <FlightInfoPanel origin="VIE" destination="LHR" />
      </Specimen>
    </>
  );
};
