import { z } from "zod";

import { text } from "./optionalValues";

export const Skarvo_Cms_Features_Localization_Models_LocalizationItem = z.looseObject({
  key: text,
  displayName: text,
  value: text,
  placeholderNames: z.array(z.string()).nullish(),
});

export const Skarvo_Cms_Features_Localization_Models_LocalizationBundle = z.looseObject({
  name: text,
  description: text,
  url: text,
});

/** Text keys with their texts, or with further keys below them. */
export type TextGroup = { [key: string]: string | TextGroup };

const textGroup: z.ZodType<TextGroup> = z.record(
  z.string(),
  z.union([z.string(), z.lazy(() => textGroup)]),
);

/** A bundle in the format "jsl10n": groups of texts by name, inside parts, inside sections. */
export const nestedBundle = z.record(
  z.string(),
  z.record(z.string(), z.record(z.string(), textGroup)),
);

export const Microsoft_AspNetCore_Mvc_ProblemDetails = z.looseObject({
  type: text,
  title: text,
  status: z.int().nullish(),
  detail: text,
  instance: text,
});

export const Skarvo_Core_Models_InvalidRequestMessage = z.looseObject({ message: text });
