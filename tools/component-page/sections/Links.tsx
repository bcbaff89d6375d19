/*
 * Shows text links and link rows, each plain, with an icon and disabled, and a modal's close
 * button in the header of a small screen. Presses on the links do nothing.
 */
import { useTranslation } from "react-i18next";
import { TextLink } from "@/ui/components/TextLink";
import { TextLinkRow } from "@/ui/components/TextLinkRow";
import { ModalCloseButton } from "@/ui/navigation/ModalCloseButton";
import { Screen } from "../Screen";
import { Specimen } from "../Specimen";

const press = () => {};

export const Links = () => {
  const { t } = useTranslation();
  const label = t("general:read_more");

  return (
    <>
      <Specimen state="text link">
        <TextLink label={label} onPress={press} />
        <TextLink label={label} icon="ArrowLinkExternal" onPress={press} />
        <TextLink label={label} icon="ArrowLinkExternal" disabled />
      </Specimen>
      <Specimen state="text link row">
        <TextLinkRow label={label} onPress={press} />
        <TextLinkRow label={label} icon="InfoOutline" onPress={press} />
        <TextLinkRow label={label} icon="InfoOutline" disabled />
      </Specimen>
      <Specimen state="close button of a modal">
        <Screen
          height={72}
          options={{
            title: t("routes:online-check-in"),
            // A render function and not an element, so that the props it is called with can be
            // handed on to the button in full.
            headerLeft: (props) => <ModalCloseButton {...props} />,
          }}
        />
      </Specimen>
    </>
  );
};
