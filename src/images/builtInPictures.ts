/** The pictures that come with the app, by the names under which they are asked for. */
export const builtInPictures: Record<"skarvo_09102_wide_1_1", number> = {
  skarvo_09102_wide_1_1: require("./skarvo_09102_wide_1_1.webp"),
};
