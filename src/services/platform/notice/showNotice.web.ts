import { installStyles } from "../installStyles.web";
import { type Notice, NoticeDuration } from "./Notice";
import type { showNotice as Contract } from "./showNotice";
import { toastStyles } from "./toastStyles.web";

const SHOWN_FOR: Record<NoticeDuration, number> = { short: 2500, long: 4000 };
const FADE = 200;

const waiting: Notice[] = [];
let area: HTMLElement | undefined;
let isShowing = false;

/** Screen readers only read what comes into an area that was there before. */
const getArea = () => {
  if (!area) {
    installStyles(toastStyles);
    area = document.createElement("div");
    area.className = "app-toasts";
    area.setAttribute("role", "status");
    area.setAttribute("popover", "manual");
  }
  // Shown anew, the area lies above whatever has opened meanwhile.
  if (!area.isConnected) document.body.append(area);
  else area.hidePopover?.();
  area.showPopover?.();
  return area;
};

const showNext = () => {
  const notice = waiting.shift();
  isShowing = notice !== undefined;
  if (!notice) return;

  const message = document.createElement("p");
  const shownIn = getArea();
  const remove = () => {
    message.classList.add("leaving");
    setTimeout(() => {
      message.remove();
      showNext();
    }, FADE);
  };
  setTimeout(() => {
    message.textContent = notice.message;
    shownIn.append(message);
    setTimeout(remove, SHOWN_FOR[notice.duration ?? NoticeDuration.short]);
  });
};

/** Toasts wait for each other, as they do on the phone. */
export const showNotice: typeof Contract = (notice) => {
  waiting.push(notice);
  if (!isShowing) showNext();
};
