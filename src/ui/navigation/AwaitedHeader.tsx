import { Header } from "@react-navigation/elements";
import { useTranslation } from "react-i18next";
import { useTheme } from "@/ui/design-system/theme";
import { createFlowHeaderOptions } from "./createFlowHeaderOptions";

interface AwaitedHeaderProps {
  name: string;
  /** A modal is left by going back, a flow's last step by closing the flow. */
  isModal: boolean;
}

/** The way out of a screen that draws its header itself, as long as it is still being loaded. */
export const AwaitedHeader = ({ name, isModal }: AwaitedHeaderProps) => {
  const { t } = useTranslation();
  const tintColor = useTheme().theme.colors.color.border.focus;
  const title = t(`routes:${name}`);
  const options = createFlowHeaderOptions({ title, tintColor, testIDContext: "awaited_header" });

  return (
    <Header
      {...options}
      title={title}
      {...(isModal ? { headerRight: undefined } : { headerLeft: undefined })}
    />
  );
};
