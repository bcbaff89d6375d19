/**
 * Addresses of the green fare page by language code, German and English.
 */
export const greenTariffLinksDefault = {
  de: "https://www.skarvo.example/de/klassen-tarife/green-fare.jsp",
  en: "https://www.skarvo.example/eu/classes-fares/green-fare.jsp",
};
