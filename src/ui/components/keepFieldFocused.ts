import type { MouseEvent } from "react";
import { isBrowser } from "@/services/platform/platform";

const isField = (target: EventTarget) =>
  target instanceof HTMLInputElement ||
  target instanceof HTMLTextAreaElement ||
  target instanceof HTMLSelectElement;

/**
 * For what surrounds a text field. In the browser a press beside the field would take the focus out
 * of it, and with it the buttons that only a focused field has, before they get the press.
 */
export const keepFieldFocused: object = isBrowser
  ? {
      onMouseDown: (event: MouseEvent) => {
        if (!isField(event.target)) event.preventDefault();
      },
    }
  : {};
