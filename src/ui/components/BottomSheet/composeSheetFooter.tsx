import { type ComponentType, isValidElement, type ReactElement } from "react";
import { Spacer } from "../Spacer";

/** An object holding the component keeps a list from drawing itself anew for every new footer. */
export type SheetFooter = ReactElement | ComponentType | { value?: ComponentType } | null;

const withSpacer = (footer: ReactElement) => (
  <>
    {footer}
    <Spacer />
  </>
);

/** The space below the list keeps a footer off the screen's edge; without it the footer needs its own. */
export const composeSheetFooter = (footer: SheetFooter | undefined, hasBottomInset: boolean) => {
  if (!footer) return null;
  if (typeof footer === "function") {
    const Footer = footer;
    return withSpacer(<Footer />);
  }

  const HeldFooter = "value" in footer ? footer.value : undefined;
  const element = isValidElement(footer) ? footer : HeldFooter && <HeldFooter />;
  if (!element) return null;
  return hasBottomInset ? element : withSpacer(element);
};
