/*
 * Produces the browser code that fills the booking page. It fetches the cart's markup from the
 * page's own path plus /cart, with the same query; a status from 500 leads to the error page, a
 * failed request to a button that reloads. Submitting posts the form as JSON to that address, and
 * isSending drops further submits until the answer is there. Success and 404 replace the content,
 * while other answers only fill the notice, so the typed names stay. The submit handler sits on
 * the container, because replacing its content would discard one on the form.
 */
import type { labels } from "./labels";

/**
 * The English labels give the shape, and renderBooking passes those of the page's language, so
 * they have to fit it too. The whole object is written into the script as JSON, which carries
 * plain texts but would drop a function. While a payment runs, the button shows `paying` and
 * afterwards `payNow` again, the same text that renderCart gives it at first.
 */
type Labels = (typeof labels)["en"];

/**
 * The cart comes after the page itself. Inside the app the page finds `returnBookingData`, which takes
 * the booking home; in a browser a link does.
 */
export const createBookingScript = (label: Labels, errorPage: string) => `
  var label = ${JSON.stringify(label)};
  var content = document.getElementById("booking");
  var cartAddress = location.pathname.replace(/[/]$/, "") + "/cart" + location.search;
  var isSending = false;

  // The app defines the function only when the page has loaded.
  var report = function (booking) {
    if (window.returnBookingData) window.returnBookingData(booking);
    else setTimeout(function () { report(booking); }, 100);
  };

  var show = function (html) {
    content.innerHTML = html;
    content.removeAttribute("aria-busy");
    scrollTo(0, 0);
    var link = content.querySelector("[data-booking]");
    if (!link || !window.ReactNativeWebView) return;
    link.onclick = function (event) {
      event.preventDefault();
      report(link.dataset.booking);
    };
    report(link.dataset.booking);
  };

  var showFailure = function () {
    show("<p class='notice' role='alert'></p><button type='button' class='main'></button>");
    content.querySelector(".notice").textContent = label.unreachable;
    var button = content.querySelector("button");
    button.textContent = label.tryAgain;
    button.onclick = function () { location.reload(); };
  };

  // Only a page that has loaded stays in the history, so that the app can go back to it.
  var leaveForErrorPage = function () {
    var leave = function () { setTimeout(function () { location.href = ${JSON.stringify(errorPage)}; }, 100); };
    if (document.readyState === "complete") leave();
    else addEventListener("load", leave);
  };

  var load = async function () {
    try {
      var response = await fetch(cartAddress);
      if (response.status < 500) show(await response.text());
      else leaveForErrorPage();
    } catch {
      showFailure();
    }
  };

  var readForm = function (form) {
    return {
      card: form.elements.card.value,
      travellers: Array.from(form.querySelectorAll(".traveller")).map(function (fields) {
        var read = function (name) { return fields.querySelector("[name=" + name + "]").value; };
        return { firstName: read("firstName"), lastName: read("lastName"), gender: read("gender") };
      })
    };
  };

  content.onsubmit = async function (event) {
    event.preventDefault();
    if (isSending) return;
    isSending = true;
    var button = content.querySelector(".main");
    var notice = content.querySelector(".notice");
    button.disabled = true;
    button.textContent = label.paying;
    notice.textContent = "";
    try {
      var response = await fetch(cartAddress, {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify(readForm(event.target))
      });
      if (response.ok || response.status === 404) show(await response.text());
      else notice.textContent = response.status === 402 ? label.paymentRefused : label.failed;
    } catch {
      notice.textContent = label.failed;
    }
    if (notice.isConnected && notice.textContent) notice.scrollIntoView({ block: "center" });
    button.disabled = false;
    button.textContent = label.payNow;
    isSending = false;
  };

  load();
`;
