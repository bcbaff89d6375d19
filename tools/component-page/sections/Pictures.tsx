/*
 * Shows airline logos, dangerous goods pictures, an aircraft and its cabins. The aircraft and the
 * dangerous goods come from imported maps, while the cabin pictures are requested by URL.
 */
import { StyleSheet, View } from "react-native";
import { URL_IMAGE } from "@/common/constants";
import { builtInPictures } from "@/images/builtInPictures";
import { dangerousGoodsPictures } from "@/images/dangerousGoodsPictures";
import { AirlineLogo } from "@/ui/components/AirlineLogo";
import { DecorativePicture } from "@/ui/components/DecorativePicture";
import { Specimen } from "../Specimen";

/**
 * A cabin picture follows the available width up to 400, and the ratio fixes its height before the
 * picture has loaded: 400 / 1.5 is about 267.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 16 },
  dangerousGoods: { width: 46, height: 46 },
  aircraft: { width: 174, height: 80 },
  cabin: { width: "100%", maxWidth: 400, aspectRatio: 1.5 },
});

/**
 * Two views of each cabin, which makes six names from cabin-economy-front to cabin-business-side.
 * Each serves as key and as file name, and it is appended straight to URL_IMAGE with no slash put
 * in between.
 */
const cabins = ["economy", "premium", "business"].flatMap((name) => [
  `cabin-${name}-front`,
  `cabin-${name}-side`,
]);

export const Pictures = () => (
  <>
    <Specimen state="airlines: ours, the sister, any other">
      <View style={styles.row}>
        {["QV", "QP", "XX"].map((carrier) => (
          <AirlineLogo key={carrier} carrier={carrier} />
        ))}
      </View>
    </Specimen>
    <Specimen state="dangerous goods">
      <View style={styles.row}>
        {Object.entries(dangerousGoodsPictures).map(([name, picture]) => (
          <DecorativePicture key={name} source={picture} style={styles.dangerousGoods} />
        ))}
      </View>
    </Specimen>
    <Specimen state="the new aircraft">
      <DecorativePicture
        source={builtInPictures["330-neo-green"]}
        contentFit="contain"
        style={styles.aircraft}
      />
    </Specimen>
    <Specimen state="its cabins, from the website">
      <View style={styles.row}>
        {cabins.map((name) => (
          <DecorativePicture key={name} source={`${URL_IMAGE}${name}.jpg`} style={styles.cabin} />
        ))}
      </View>
    </Specimen>
  </>
);
