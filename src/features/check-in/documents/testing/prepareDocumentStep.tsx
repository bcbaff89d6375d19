import { CommonActions } from "@react-navigation/native";
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Text } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { loadReferenceTexts } from "@/i18n/loadTexts";
import { StackScreen } from "@/navigation/routeNames";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createDelivery } from "@/services/backend/testing/createDelivery";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { useDelivery } from "../../delivery/useDelivery";
import { getOpenRoute, openCheckInStep } from "../../testing/openCheckInStep";

interface DocumentStep {
  name: StackScreen;
  Step: ComponentType<never>;
  modals: Record<string, ComponentType<never>>;
}

const path = "/services/deliveries";
const deliveryId = createDelivery().id;

/** Document steps show what this step, which comes before them, has loaded. */
const PersonalData = () => {
  const { deliveryQuery } = useDelivery({ deliveryId });
  return <Text>{deliveryQuery.data && "loaded"}</Text>;
};

/** For test files about one document step, in English, without the content service's texts. */
export const prepareDocumentStep = ({ name, Step, modals }: DocumentStep) => {
  let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
  beforeAll(async () => {
    await languageReady;
    await i18n.changeLanguage("en-GB");
    sandbox = await connectSandbox();
    await loadReferenceTexts();
  });
  afterEach(async () => {
    await cleanup();
    queryClient.clear();
    await sandbox.takeRequests();
  });

  return {
    /** The step for these passengers; the service answers the writes one after the other as told. */
    open: async (pax: DeliveryPax[], ...writes: Parameters<typeof sandbox.scriptAnswers>) => {
      await sandbox.scriptAnswers(
        ...writes.map((answer) => ({ path, method: "PATCH", times: 1, ...answer })),
        { path, method: "GET", body: createDelivery({ pax }) },
      );
      const steps = { [StackScreen.PersonalData]: PersonalData, [name]: Step };
      await openCheckInStep({ steps, modals, deliveryId });
      await screen.findByText("loaded");
      await act(() => navigationRef.dispatch(CommonActions.navigate(name, { deliveryId })));
    },
    /** Lets an answer go that is held back. Later requests reach the service itself. */
    release: () => sandbox.scriptAnswers(),
    whenBack: () => waitFor(() => expect(getOpenRoute()?.name).toBe(name)),
    /** What was sent since the last call. */
    takeWrites: async () =>
      (await sandbox.takeRequests())
        .filter(({ method }) => method === "PATCH")
        .map(({ body }) => body),
  };
};

export const pressButton = async (name: string | RegExp, place = 0) =>
  fireEvent.press((await screen.findAllByRole("button", { name }))[place] as never);

export const typeInto = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
