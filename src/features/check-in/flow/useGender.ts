/*
 * Maps each gender to its text key and builds the labelled choices of a form from them, made anew
 * only when the translate function changes.
 */
import { useMemo } from "react";
import { OPTIMIZELY_NAMESPACE } from "@/i18n/i18n";
import { Gender } from "@/services/backend/delivery/enumerations";

const textKeys: Record<Gender, string> = {
  MALE: "male",
  FEMALE: "female",
  UNDISCLOSED: "diverse",
};

export const getGenderTextKey = (gender: Gender) =>
  `${OPTIMIZELY_NAMESPACE}:pax:gender:${textKeys[gender]}`;

/** The choices of a passport form. */
export const useGender = (translate: (key: string) => string) =>
  useMemo(
    () =>
      Object.values(Gender).map((value) => ({
        label: translate(getGenderTextKey(value)),
        value,
      })),
    [translate],
  );
