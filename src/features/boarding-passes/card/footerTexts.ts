import { addSymbolsBetween } from "@/common/texts";
import { i18n } from "@/i18n/i18n";
import type { PassData } from "../BoardingPassStorePassenger";

const withLabel = (
  key: "booking" | "handling_information" | "sec" | "ticket",
  value: string | null | undefined,
) => (value ? `${i18n.t(`general:${key}`)}: ${value}` : undefined);

/** Under which number the flight is sold, and who flies. */
export function buildFlightOperatorInfo({ passData }: { passData: PassData }): string {
  const { flight, operatedAirlineCode, operatedBy } = passData;
  const carrier = operatedAirlineCode ? i18n.t(`carriers:${operatedAirlineCode}`) : operatedBy;
  return [
    flight && `${i18n.t("general:codeshare")} ${flight}`,
    carrier && i18n.t("general:operated_by", { carrier }),
  ]
    .filter(Boolean)
    .join("");
}

export function buildHandlingInfo({ ligh, cahb, ligc, cshb }: PassData): string | undefined {
  const codes = Object.entries({ LIGH: ligh, CAHB: cahb, LIGC: ligc, CSHB: cshb })
    .filter(([, flag]) => flag)
    .map(([code]) => code);
  return withLabel("handling_information", codes.join(" "));
}

export function buildBookingFooterInfo({
  passData,
  bookingCode,
}: {
  passData: PassData;
  bookingCode: string | undefined;
}): string {
  return addSymbolsBetween(
    [
      withLabel("booking", bookingCode),
      withLabel("ticket", passData.eTicket),
      withLabel("sec", passData.seqNumber),
      buildHandlingInfo(passData),
    ],
    ", ",
  );
}
