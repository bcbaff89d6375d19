/*
 * Asks the platform for the written form of an amount and draws the answer once it is there. A
 * change of the amount or of a format option starts a new request, and until that is answered the
 * previous text stays. Numbering the requests keeps a slow answer from overwriting a newer one.
 */
import { useEffect, useRef, useState } from "react";
import { logger, unknownToString } from "@/services/platform/logging";
import { type CurrencyRequest, formatCurrency } from "@/services/platform/numberFormat";
import { AmountText } from "./AmountText";
import type { TextProps } from "./Text";

interface FormattedCurrencyTextProps
  extends Omit<TextProps, "children">,
    Omit<CurrencyRequest, "number" | "style"> {
  /** The amount. */
  children: number;
  currencyStyle?: string;
}

/** An amount as the device itself writes it; nothing until the device has answered. */
export const FormattedCurrencyText = ({
  children: number,
  currencyStyle: style = "currency",
  currencyCode,
  minFractionDigits,
  maxFractionDigits,
  withCurrencySpacing,
  locale,
  ...textProps
}: FormattedCurrencyTextProps) => {
  const [text, setText] = useState("");
  // A ref, because counting must not cause another render and running requests need to see the
  // latest number.
  const lastRequest = useRef(0);

  useEffect(() => {
    lastRequest.current += 1;
    const request = lastRequest.current;
    const format = async () => {
      try {
        const answer = await formatCurrency({
          number,
          style,
          currencyCode,
          minFractionDigits,
          maxFractionDigits,
          withCurrencySpacing,
          locale,
        });
        // Thrown into the catch below, so an empty answer is logged like a failure and doesn't
        // blank the text.
        if (!answer) throw new Error("The answer is empty.");
        // If the amount goes from 1 to 2, the answer to request 1 finds the counter at 2 and is
        // ignored.
        if (request === lastRequest.current) setText(answer);
      } catch (error) {
        logger.error(`Currency format error: ${unknownToString(error)}`);
      }
    };
    void format();
  }, [
    number,
    style,
    currencyCode,
    minFractionDigits,
    maxFractionDigits,
    withCurrencySpacing,
    locale,
  ]);

  return text ? <AmountText {...textProps}>{text}</AmountText> : null;
};
