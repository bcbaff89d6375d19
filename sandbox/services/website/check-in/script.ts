/*
 * Writes the browser script of the check-in page as a string, with the labels of one language
 * embedded as JSON. It connects the passport section to the app's camera and sends the chosen
 * passengers to the page's own address. The state isSending blocks a second submit and, with the
 * number of ticked boxes, decides the button: two ticked give submitMany with "{count}" replaced
 * by 2, none ticked disables it, and a form without boxes keeps it usable. A good answer goes to
 * finish, which shows the closing part; a 422 shows the server's own words, and other failures a
 * general label.
 */
import type { labels } from "./labels";

/**
 * The English labels set the shape that the other languages have to fit. Inside the string the
 * compiler doesn't see which keys are read, so a renamed label has to be followed up there by
 * hand.
 */
type Labels = (typeof labels)["en"];

/**
 * Inside the app the page finds `returnData`, which takes its result home, and is told by
 * `setRequestCameraPermission` that it may ask for the camera. In a browser it does without both.
 */
export const createCheckInScript = (label: Labels) => `
  var label = ${JSON.stringify(label)};
  var form = document.getElementById("check-in");
  var camera = document.getElementById("camera");

  if (camera) window.safeTravel = {
    setRequestCameraPermission: function () {
      var button = camera.querySelector("button");
      button.hidden = false;
      button.onclick = function () { safeTravel.requestCameraPermission("showCameraAnswer"); };
    },
    showCameraAnswer: function (isAllowed) {
      camera.querySelector("button").hidden = isAllowed;
      camera.querySelector("[role=status]").textContent = isAllowed ? label.cameraAllowed : label.cameraRefused;
    }
  };

  if (form) {
    var button = form.querySelector(".main");
    var notice = form.querySelector(".notice");
    var passengers = Array.from(form.querySelectorAll("[name=passenger]"));
    var isSending = false;

    var getChosen = function () {
      return passengers.filter(function (box) { return box.checked; }).map(function (box) { return Number(box.value); });
    };
    var showButton = function () {
      var count = getChosen().length;
      button.disabled = isSending || (passengers.length > 0 && count === 0);
      button.textContent = isSending ? label.submitting
        : passengers.length === 0 ? label.toPasses
        : count === 0 ? label.submitNobody
        : count === 1 ? label.submitOne
        : label.submitMany.replace("{count}", count);
    };
    var finish = function (result) {
      var hasPasses = result.checkinData.some(function (passenger) { return passenger.passes.length > 0; });
      document.getElementById("steps").hidden = true;
      document.getElementById("done").hidden = false;
      document.getElementById("no-pass").hidden = hasPasses;
      scrollTo(0, 0);
      if (window.returnData) window.returnData(JSON.stringify(result));
    };

    form.onchange = function () { notice.textContent = ""; showButton(); };
    form.onsubmit = async function (event) {
      event.preventDefault();
      if (isSending) return;
      var goods = form.querySelector("[name=no-goods]");
      if (goods && !goods.checked) {
        notice.textContent = label.goodsMissing;
        goods.focus();
        return;
      }
      isSending = true;
      notice.textContent = "";
      showButton();
      try {
        var response = await fetch(location.href, {
          method: "POST",
          headers: { "Content-Type": "application/json" },
          body: JSON.stringify({ passengers: getChosen() })
        });
        if (response.ok) finish(await response.json());
        else notice.textContent = response.status === 422 ? await response.text() : label.failed;
      } catch {
        notice.textContent = label.failed;
      }
      isSending = false;
      showButton();
    };
    showButton();
  }
`;
