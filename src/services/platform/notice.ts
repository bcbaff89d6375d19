import { showDialog } from "./dialog";

export interface Notice {
  message: string;
  /** Only seen on iOS. */
  title: string;
  duration?: "short" | "long";
}

/** A toast that goes away by itself; on iOS, which has none, a dialog. */
export const showNotice = ({ title, message }: Notice): void => showDialog({ title, message });
