/** The weight lies in the face: styles name one of these and never set a font weight. */
export const FontFamily = {
  Regular: "HelveticaNeueLTW01-55Roman",
  Bold: "HelveticaNeueLTW01-75Bold",
  Heavy: "HelveticaNeueLTW01-85Heavy",
} as const;
