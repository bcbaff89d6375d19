import { createListeners } from "@/common/createListeners";
import type { ServiceConsent } from "./ServiceConsent";

/** How the consent layers look. */
export interface BannerSettings {
  generalStyleSettings: {
    layerBackgroundColorHex: string;
    layerBackgroundSecondaryColorHex: string;
    tabColorHex: string;
    linkColorHex: string;
    textColorHex: string;
    font: { regularFont: string; boldFont: string; fontSize: number };
  };
  secondLayerStyleSettings: { showCloseButton: boolean };
}

export interface ConsentLayerRequest {
  kind: "first" | "second";
  settings: BannerSettings;
  /** What the user has chosen so far. */
  consents: ServiceConsent[];
  /** Ends the request; without consents the user has left things as they were. */
  close: (consents?: ServiceConsent[]) => void;
}

let request: ConsentLayerRequest | undefined;
const changes = createListeners();

const setRequest = (newRequest: ConsentLayerRequest | undefined) => {
  request = newRequest;
  changes.notify();
};

/** The layer that is to be seen now. The app draws it; this module knows no views. */
export const getConsentLayerRequest = () => request;

export const subscribeToConsentLayer = changes.subscribe;

/** Resolves with the user's answer, or with nothing when the layer was left without one. */
export const openConsentLayer = (
  layer: Omit<ConsentLayerRequest, "close">,
): Promise<ServiceConsent[] | undefined> =>
  new Promise((resolve) => {
    request?.close();
    setRequest({
      ...layer,
      close: (consents) => {
        setRequest(undefined);
        resolve(consents);
      },
    });
  });
