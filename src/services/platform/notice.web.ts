/*
 * Shows notices as toasts near the bottom of the page, one after the other. showNotice queues
 * them, and showNext takes the oldest, shows it, and runs again once it has faded, until the queue
 * is empty. All toasts share one area, which is made on first use and then kept.
 */
import { installStyles } from "./installStyles.web";
import type * as phone from "./notice";

const toastStyles = `
  .app-toasts {
    position: fixed;
    inset: auto 0 calc(88px + env(safe-area-inset-bottom));
    display: flex;
    justify-content: center;
    width: auto;
    margin: 0;
    padding: 0 24px;
    border: 0;
    background: none;
    overflow: visible;
    pointer-events: none;
  }
  .app-toasts p {
    box-sizing: border-box;
    max-width: 480px;
    margin: 0;
    padding: 14px 20px;
    border-radius: 24px;
    color: #fff;
    background: #202020;
    box-shadow: 0 4px 16px rgb(0 0 0 / 24%);
    font-size: 14px;
    line-height: 1.4;
    overflow-wrap: anywhere;
    animation: app-toast-in 0.2s ease-out;
  }
  .app-toasts p.leaving { opacity: 0; transition: opacity 0.2s; }
  @keyframes app-toast-in { from { opacity: 0; transform: translateY(12px); } }
  @media (prefers-reduced-motion: reduce) { .app-toasts p { animation: none; } }
`;

const SHOWN_FOR = { short: 2500, long: 4000 };
/**
 * In milliseconds, as long as the 0.2s transition of the leaving class; less would cut the fade
 * short.
 */
const FADE = 200;

const waiting: phone.Notice[] = [];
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
  // Stays true until the toast is gone, fade included, so that showNotice can't start a second
  // chain beside this one.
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
  // The text comes in a later task than the area, which has to be there first. A notice without a
  // duration then stays for 2500 ms and fades for 200 before the next one's turn.
  setTimeout(() => {
    message.textContent = notice.message;
    shownIn.append(message);
    setTimeout(remove, SHOWN_FOR[notice.duration ?? "short"]);
  });
};

/** Toasts wait for each other, as they do on the phone. */
export const showNotice: typeof phone.showNotice = (notice) => {
  waiting.push(notice);
  if (!isShowing) showNext();
};
