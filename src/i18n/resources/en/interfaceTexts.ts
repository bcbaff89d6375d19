/*
 * Gathers the English interface tables into one object, so that a single dynamic import brings
 * them all. Its keys serve as the namespaces in front of text keys, as in "general:continue".
 */
import accessibility from "./accessibility.json";
import apis from "./apis.json";
import consent from "./consent.json";
import developer from "./developer.json";
import errorMessages from "./errorMessages.json";
import flightProducts from "./flightProducts.json";
import general from "./general.json";
import oci from "./oci.json";
import routes from "./routes.json";
import salutations from "./salutations.json";
import translationBundle from "./translationBundle.json";
import validation from "./validation.json";

export const interfaceTexts = {
  accessibility,
  apis,
  consent,
  developer,
  errorMessages,
  flightProducts,
  general,
  oci,
  routes,
  salutations,
  translationBundle,
  validation,
};
