import { memo } from "react";
import { Deleteable } from "@/ui/components/Deleteable";
import type { InboxEntry } from "../InboxEntry";
import { InboxItem } from "./InboxItem";

interface InboxRowProps {
  entry: InboxEntry;
  onOpen: (entry: InboxEntry) => void;
  onHide: (entry: InboxEntry) => void;
}

/** A list draws all its rows again whenever it adds some. */
export const InboxRow = memo(({ entry, onOpen, onHide }: InboxRowProps) => (
  <Deleteable onDelete={() => onHide(entry)}>
    <InboxItem entry={entry} onPress={() => onOpen(entry)} />
  </Deleteable>
));
