/*
 * Draws the consent request held by the platform service and switches between its two layers.
 * Whichever layer answers calls the request's own close function with the consents.
 */
import { useState, useSyncExternalStore } from "react";
import { useTranslation } from "react-i18next";
import {
  type ConsentLayerRequest,
  getConsentLayerRequest,
  subscribeToConsentLayer,
} from "@/services/platform/consent";
import { FirstLayer } from "./FirstLayer";
import { LayerCard } from "./LayerCard";
import { SecondLayer } from "./SecondLayer";

const OpenLayer = ({ kind, settings, consents, close }: ConsentLayerRequest) => {
  const { t } = useTranslation("consent");
  const [isChoosing, setIsChoosing] = useState(kind === "second");
  // Going back from a request for the first layer only returns to that layer, so it can't be left
  // without an answer. A request for the second layer closes without consents.
  const goBack = () => (kind === "first" ? setIsChoosing(false) : close());

  return (
    <LayerCard label={t("title")} settings={settings} onBack={goBack}>
      {isChoosing ? (
        <SecondLayer settings={settings} consents={consents} onAnswer={close} onClose={goBack} />
      ) : (
        <FirstLayer settings={settings} onAnswer={close} onChoose={() => setIsChoosing(true)} />
      )}
    </LayerCard>
  );
};

/** Draws the consent layer that is asked for, if any. The app shell holds it once. */
export const ConsentLayer = () => {
  // The key gives a request of the other kind fresh state, so it starts on its own layer.
  const request = useSyncExternalStore(subscribeToConsentLayer, getConsentLayerRequest);
  return request ? <OpenLayer key={request.kind} {...request} /> : null;
};
