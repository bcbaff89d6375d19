/*
 * Turns the id of a fare or cabin into the name to show, through two lookups that share one maker,
 * and applies both at once to the ids it was given.
 */
import { useTranslation } from "react-i18next";
import { useAppSelector } from "@/state/hooks";
import { selectTariffTranslation } from "../selectors/selectors";

/** Names of fares and cabins: the content service's own, else those of the texts. */
export const useTariffAndCompartmentTranslation = (tariffId?: string, compartmentId?: string) => {
  const { t } = useTranslation();
  const names = useAppSelector(selectTariffTranslation);

  // A missing id gives an empty string. An empty name in the store is kept, as just null or
  // undefined falls through to `t`; `lng` therefore has no effect on names from the store.
  const createGetName =
    (kind: keyof typeof names) =>
    (id: string | undefined, options: { lng?: string } = {}): string =>
      id ? (names[kind][id] ?? t(`translationBundle:${kind}:${id}`, options)) : "";
  const getTariffName = createGetName("tariffs");
  const getCompartmentName = createGetName("compartments");

  return {
    tariffName: getTariffName(tariffId),
    getTariffName,
    compartmentName: getCompartmentName(compartmentId),
    getCompartmentName,
  };
};
