import { area, circle, inCircle, knockOut, line, place } from "../drawing";

/** The fin of an aircraft with the sun on it; the app's own icon shows the same. */
const fin = area(
  "M4.6 18.6C9.6 17.6 12.2 13.4 13.6 9.2C14.5 6.4 15.6 5.4 18.4 5.4H20.6L17.8 18.6zM16.1 12.9A2.1 2.1 0 1 0 16.1 8.7A2.1 2.1 0 1 0 16.1 12.9z",
);

export const brand = {
  /** The name in lines, twice as wide as high. */
  brand: place(
    line(
      `M8.4 9.9C7.8 8.9 6.8 8.4 5.6 8.4C4 8.4 2.9 9.2 2.9 10.5C2.9 13.6 8.7 11.9 8.7 15C8.7 16.4 7.5 17.2 5.8 17.2C4.3 17.2 3.1 16.6 2.5 15.4M12.4 4.6V17.2M18 8.4L12.4 13.3M14.6 11.4L18.4 17.2${circle(25, 12.8, 4.4)}M29.4 8.4V17.2M33.4 17.2V8.4M33.4 12.4C33.4 9.8 34.6 8.4 37 8.4M38.5 8.4L42 17.2L45.5 8.4${circle(51.6, 12.8, 4.4)}`,
      2,
    ),
    { scale: 0.82, x: 9.6, y: 12.9 },
  ),
  "instagram-c": inCircle("brand-instagram"),
  "linkedin-c": inCircle("brand-linkedin"),
  "pintrest-c": "filled/brand-pinterest",
  "skarvo-logo": knockOut(place("filled/circle", {}), place(fin, { scale: 0.8, x: 11.4 })),
  "socials-x": place("brand-x", { scale: 1.2 }),
  "twitter-c": inCircle("brand-twitter"),
  "vimeo-c": inCircle("brand-vimeo"),
  "youtube-c": inCircle("brand-youtube"),
};
