import { StyleSheet } from "react-native";
import { builtInPictures } from "@/images/builtInPictures";
import { DecorativePicture } from "./DecorativePicture";

interface AirlineLogoProps {
  /** The airline's code, such as "QV". */
  carrier?: string | null;
}

const styles = StyleSheet.create({ logo: { width: 36, height: 36 } });

const getPicture = (carrier: string | null | undefined) => {
  const name = `airline_${(carrier ?? "").toLowerCase()}`;
  return Object.entries(builtInPictures).find(([key]) => key === name)?.[1];
};

/** Stands beside the airline's name, so screen readers pass it over. */
export const AirlineLogo = ({ carrier }: AirlineLogoProps) => (
  <DecorativePicture
    source={getPicture(carrier) ?? builtInPictures.airline_default}
    style={styles.logo}
  />
);
