import { i18n } from "@/i18n/i18n";
import { type Notice, showNotice } from "@/services/platform/notice";

/** A short notice: a toast, or a dialog with the title on iOS. */
export const showToastOrAlert = ({
  title,
  ...notice
}: Omit<Notice, "title"> & { title?: string }): void =>
  showNotice({ title: title || i18n.t("general:alert"), ...notice });
