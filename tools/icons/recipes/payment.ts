/*
 * Draws payment glyphs on one card outline. Framed variants stack a scheme's name on the outlined
 * card, solid ones knock the same name or discs out of its silhouette, so both kinds stay in step
 * when the card or a name changes.
 */
import { badge, circle, type Drawing, knockOut, line, place, silhouette, stack } from "../drawing";
import { lettering } from "../lettering";

/**
 * Spans x 2 to 22 and y 4 to 20. It stays path text because `line` is applied to it in several
 * recipes.
 */
const card = "M2 7a3 3 0 0 1 3-3h14a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3z";
const solidCard: Drawing = silhouette(line(card));

/** A scheme's short name, as wide as the card allows. */
const scheme = (name: string) => {
  // Names of up to 15.5 units, of the card's 20, keep their full width. AMEX counts as 4 * 6 - 2 =
  // 22 and shrinks to about 0.70. The name must not be empty, or the divisor turns negative.
  const stretch = Math.min(1, 15.5 / (name.length * 6 - 2));
  // Dividing by 0.85 cancels the scale in the horizontal, so only the height shrinks by it.
  return lettering(name, { scale: 0.85, stretch: stretch / 0.85, width: 1.25 });
};
const framed = (name: string) => stack(line(card), scheme(name));
/**
 * The centres lie 5 apart with radii of 3.5, so the discs overlap from x 11 to 13; the Maestro
 * line at 12 runs inside that overlap.
 */
const twoDiscs = stack(line(circle(9.5, 12, 3.5)), line(circle(14.5, 12, 3.5)));

export const payment = {
  "cal-euro": badge("calendar", "currency-euro"),
  "cal-pounds": badge("calendar", "currency-pound"),
  "card-amex": knockOut(solidCard, scheme("AMEX")),
  "card-master": knockOut(solidCard, twoDiscs),
  "card-more": badge("credit-card", "plus"),
  "card-visa": knockOut(solidCard, scheme("VISA")),
  cvv: stack(
    line(card),
    line("M2 8.5h20"),
    lettering("123", { x: 14.5, y: 14.25, scale: 0.6, width: 1.25 }),
  ),
  "cvv-amex": stack(
    line(card),
    lettering("1234", { x: 13.5, y: 9.5, scale: 0.55, width: 1.25 }),
    line("M5.5 16h4"),
  ),
  "hand-coin": stack(
    line(circle(14.5, 7, 4)),
    line("M14.5 5.5v3"),
    line(
      "M2.5 14h3.2a4 4 0 0 1 2.2.7l1.2.8h3.4a1.5 1.5 0 0 1 0 3H9.5M13.9 17.5l5.2-2.3a1.5 1.5 0 0 1 1.4 2.7l-6.6 3.3a4 4 0 0 1-2.9.3L6 20H2.5",
    ),
  ),
  "payment-amex": framed("AMEX"),
  "payment-diners": stack(line(card), line(circle(12, 12, 5)), line("M10.5 9.5v5M13.5 9.5v5")),
  "payment-discover": stack(
    line(card),
    lettering("DI", { x: 7.5, scale: 0.75 }),
    place("filled/circle", { scale: 0.28, x: 15.5 }),
  ),
  "payment-eps": framed("EPS"),
  "payment-giro": framed("GIRO"),
  "payment-ideal": framed("IDEAL"),
  "payment-jcb": framed("JCB"),
  "payment-maestro": stack(line(card), twoDiscs, line("M12 10v4")),
  "payment-uatp": framed("UATP"),
  "payment-visa": framed("VISA"),
  "payment-visa-debit": stack(line(card), place(scheme("VISA"), { y: 10.5 }), line("M6 17h12")),
  "payment-visa-electron": stack(
    line(card),
    place(scheme("VISA"), { y: 10.5 }),
    line("M6 17h3M15 17h3"),
  ),
};
