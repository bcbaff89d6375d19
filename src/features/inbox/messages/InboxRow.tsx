import { memo } from "react";
import { useTranslation } from "react-i18next";
import { Deleteable } from "@/ui/components/Deleteable";
import type { InboxEntry } from "../InboxEntry";
import { InboxItem } from "./InboxItem";
import { useEntryContent } from "./useEntryContent";

interface InboxRowProps {
  entry: InboxEntry;
  onOpen: (entry: InboxEntry) => void;
  onHide: (entry: InboxEntry) => void;
}

/** A list draws all its rows again whenever it adds some. */
export const InboxRow = memo(({ entry, onOpen, onHide }: InboxRowProps) => {
  const { t } = useTranslation();
  const content = useEntryContent(entry);
  const hide = () => onHide(entry);

  return (
    <Deleteable rowName={content.title} onDelete={hide}>
      <InboxItem
        entry={entry}
        content={content}
        onPress={() => onOpen(entry)}
        // A phone's screen reader can't drag the row, and the covered bin is hidden from it.
        accessibilityActions={[{ name: "delete", label: t("general:delete") }]}
        onAccessibilityAction={hide}
      />
    </Deleteable>
  );
});
