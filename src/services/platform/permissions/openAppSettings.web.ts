import { showDialog } from "../dialog";
import type * as phone from "./openAppSettings";

const hints = {
  de: {
    title: "Einstellungen",
    message:
      "Was diese Seite darf, legen Sie im Browser fest: über das Symbol neben der Adresse. Die Verbindung stellen Sie am Gerät ein.",
  },
  en: {
    title: "Settings",
    message:
      "Your browser decides what this page may do: press the icon beside the address. The connection is set up on your device.",
  },
};

/** Pages can't open a browser's settings, but they can tell where they are. */
export const openAppSettings: typeof phone.openAppSettings = () =>
  showDialog(document.documentElement.lang.startsWith("de") ? hints.de : hints.en);
