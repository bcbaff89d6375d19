import { showDialog } from "../dialog";
import type { Notice } from "./Notice";

/** A toast that goes away by itself; on iOS, which has none, a dialog. */
export const showNotice = ({ title, message }: Notice): void => showDialog({ title, message });
