import { tID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { ModalCloseButton } from "@/ui/navigation/ModalCloseButton";

/** For the end of the header. */
export const drawCloseButton = () => (
  <ModalCloseButton testID={tID("close")} tintColor={Tokens.color.border.focus} />
);
