/*
 * Places app-wide overlays in the page, next to buttons that set them off. The overlays get no
 * props for this: a button dispatches an action of the ui slice, and the store is the link between
 * the two. The failure page and the forced update come last and are drawn at once, without a
 * button.
 */
import { View } from "react-native";
import { AlertBox, FallbackComponent, LoadingSpinnerOverlay } from "@/app/overlays";
import { NotificationBanner } from "@/app/overlays/NotificationBanner";
import { ForceUpdate } from "@/app/update";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { Button } from "@/ui/components/Button";
import { Specimen } from "../Specimen";

const { postAlert, queueBannerNotification, toggleLoadingIndicator } = uiSlice.actions;

/**
 * The leading word tells the three otherwise equal messages apart, so their order can be followed.
 */
const banners = ["First", "Second", "Third"].map((name) => ({
  message: `${name}: Frankfurt – Palma de Mallorca has been added to your trips`,
}));
/**
 * Base for both alert buttons. The second one adds linkedText, which repeats the words "contact
 * us" from this message, so the two have to be changed together.
 */
const alert = {
  title: "No Premium Economy",
  message: "Your flight has other seats than planned. Please contact us if you want to rebook.",
};

export const Overlays = () => {
  const dispatch = useAppDispatch();

  return (
    <>
      <Specimen state="banners, one after the other">
        <View style={{ height: 80 }}>
          <NotificationBanner />
        </View>
        <Button
          label="Three banners"
          onPress={() => {
            // All three dispatches happen within one press, so the later banners are queued before
            // the first has run its course.
            for (const banner of banners) dispatch(queueBannerNotification(banner));
          }}
        />
      </Specimen>
      <Specimen state="alert card">
        <AlertBox />
        <Button label="Alert" onPress={() => dispatch(postAlert(alert))} />
        <Button
          label="Alert with a link and a question"
          onPress={() =>
            dispatch(postAlert({ ...alert, linkedText: "contact us", navigateTo: "more" }))
          }
        />
      </Specimen>
      <Specimen state="loading overlay">
        <LoadingSpinnerOverlay />
        <Button
          label="Wait for a booking"
          onPress={() =>
            dispatch(
              toggleLoadingIndicator({
                visible: true,
                text: "Getting your booking...",
                isCancelable: true,
              }),
            )
          }
        />
      </Specimen>
      <Specimen state="the page after a failure, and the forced update">
        <View style={{ height: 400 }}>
          <FallbackComponent error={new Error("No seat in this row")} />
        </View>
        <View style={{ height: 500 }}>
          <ForceUpdate />
        </View>
      </Specimen>
    </>
  );
};
