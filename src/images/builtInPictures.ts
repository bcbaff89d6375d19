/** The pictures that come with the app, by the names under which they are asked for. */
export const builtInPictures = {
  "330-neo-green": require("./330-neo-green.webp") as number,
  airline_default: require("./airline_default.webp") as number,
  airline_qp: require("./airline_qp.webp") as number,
  airline_qv: require("./airline_qv.webp") as number,
  skarvo_09102_wide_1_1: require("./skarvo_09102_wide_1_1.webp") as number,
};

export type BuiltInPictureName = keyof typeof builtInPictures;
