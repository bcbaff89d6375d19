/*
 * Holds the teasers' sublines in both languages by airport code, one set for the regular service
 * and one for the test address. Headline, picture link and position are derived from code and
 * order when the list is served.
 */
import type { TextLanguage } from "../../texts";

/** What the teasers say below the destinations' names, in the order in which they are shown. */
export type Destinations = Record<string, Record<TextLanguage, string>>;

/**
 * Moving an entry changes its place in the app. A new code also needs a city name among the texts,
 * a picture and an entry among the airports.
 */
export const topDestinations: Destinations = {
  PMI: { en: "Hidden coves and mountain villages", de: "Versteckte Buchten und Bergdörfer" },
  FUE: { en: "Endless beaches, even in winter", de: "Endlose Strände, auch im Winter" },
  PUJ: { en: "Palm trees on the Caribbean Sea", de: "Palmen am Karibischen Meer" },
  LAS: { en: "Bright lights and red canyons", de: "Bunte Lichter und rote Canyons" },
  CUN: { en: "Maya temples above turquoise water", de: "Maya-Tempel über türkisem Wasser" },
  RHO: { en: "An old town with a view of the sea", de: "Eine Altstadt mit Blick aufs Meer" },
  MLE: { en: "Coral reefs on your doorstep", de: "Korallenriffe vor der Haustür" },
  CPT: { en: "Table Mountain and two oceans", de: "Tafelberg und zwei Ozeane" },
};

/** What the service's test address promotes instead. */
export const testDestinations: Destinations = {
  KEF: { en: "Hot springs below the northern lights", de: "Heiße Quellen unter dem Nordlicht" },
  AGA: { en: "Surfing where the desert ends", de: "Surfen, wo die Wüste endet" },
  FNC: { en: "Gardens high above the Atlantic", de: "Gärten hoch über dem Atlantik" },
};
