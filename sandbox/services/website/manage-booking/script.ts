/*
 * Writes the browser script of the manage-booking page as a string. One click handler on the
 * "booking" element serves all buttons inside it, so it goes on working after a saved change has
 * replaced the content. openSheet remembers the pressed button as opener, from which send takes
 * flight and place, so a sheet has to be opened before a choice can go out. While isSending is
 * set, further choices are dropped. After the replacement the old button is gone, so findOpener
 * looks for its successor by sheet, flight and place to give it the focus.
 */
import type { labels } from "./labels";

/**
 * The keys are read inside the string, unseen by the compiler. A 409 is shown in the server's
 * words, which are already in the page's language; other failures get label.failed.
 */
type Labels = (typeof labels)["en"];

/** A choice is sent at once, and the answer is the booking as it stands then. */
export const createManageBookingScript = (label: Labels) => `
  var label = ${JSON.stringify(label)};
  var booking = document.getElementById("booking");
  var toast = document.querySelector(".toast");
  var opener;
  var isSending = false;
  var hideToast;

  var openSheet = function (button) {
    var sheet = document.getElementById(button.dataset.sheet);
    opener = button;
    sheet.querySelector(".who").textContent = button.dataset.who;
    sheet.querySelector(".notice").textContent = "";
    sheet.querySelectorAll("[data-holder]").forEach(function (seat) {
      seat.classList.toggle("own", seat.dataset.holder === button.dataset.place);
    });
    sheet.showModal();
    var own = sheet.querySelector(".own[data-holder]");
    if (own) own.scrollIntoView({ block: "center" });
    else sheet.scrollTop = 0;
  };

  var showToast = function (text) {
    clearTimeout(hideToast);
    toast.textContent = text;
    hideToast = setTimeout(function () { toast.textContent = ""; }, 4000);
  };

  var findOpener = function () {
    var place = "[data-flight='" + opener.dataset.flight + "'][data-place='" + opener.dataset.place + "']";
    return booking.querySelector("[data-sheet='" + opener.dataset.sheet + "']" + place);
  };

  var send = async function (sheet, choice) {
    if (isSending) return;
    isSending = true;
    sheet.setAttribute("aria-busy", "true");
    var notice = sheet.querySelector(".notice");
    notice.textContent = "";
    try {
      var response = await fetch(location.href, {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify(Object.assign({ flight: Number(opener.dataset.flight), place: Number(opener.dataset.place) }, choice))
      });
      var answer = await response.text();
      if (response.ok) {
        sheet.close();
        booking.innerHTML = answer;
        var button = findOpener();
        if (button) button.focus({ preventScroll: true });
        showToast(label.saved);
      } else notice.textContent = response.status === 409 ? answer : label.failed;
    } catch {
      notice.textContent = label.failed;
    }
    if (notice.textContent) notice.scrollIntoView({ block: "center" });
    sheet.removeAttribute("aria-busy");
    isSending = false;
  };

  booking.onclick = function (event) {
    var button = event.target.closest("button");
    var sheet = event.target.closest("dialog");
    if (event.target === sheet || (button && button.className === "close")) sheet.close();
    else if (button && button.dataset.sheet) openSheet(button);
    else if (button && button.dataset.seat) send(sheet, { seat: button.dataset.seat });
    else if (button && button.dataset.extra) send(sheet, { extra: button.dataset.extra });
  };
`;
