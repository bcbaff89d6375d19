import type { ComponentProps } from "react";
import { passportBackground } from "@/images/passportBackground";
import { PaxDocumentCard } from "./PaxDocumentCard";

type PassportCardProps = Omit<
  ComponentProps<typeof PaxDocumentCard>,
  "backgroundSource" | "footerLabel" | "showFooterIcon"
>;

export const PassportCard = (props: PassportCardProps) => (
  <PaxDocumentCard
    {...props}
    backgroundSource={passportBackground}
    footerLabel="PASSPORT"
    showFooterIcon
  />
);
