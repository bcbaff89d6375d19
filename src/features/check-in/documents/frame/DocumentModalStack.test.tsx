import { configureStore } from "@reduxjs/toolkit";
import { screen } from "@testing-library/react-native";
import { StackScreen } from "@/navigation/routeNames";
import { systemSlice } from "@/state/system/systemSlice";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { DocumentModalStack } from "./DocumentModalStack";

jest.mock("@/services/platform/platform", () => ({
  ...jest.requireActual("@/services/platform/platform"),
  isIOS: true,
  isAndroid: false,
}));

const Form = () => (
  <FormPage header={{ title: "Anna's passport" }} isMutationPending={false}>
    {null}
  </FormPage>
);

test.each([undefined, "emergencyContactDecision/title"])(
  "on iOS a form's own title stands in the header, whatever its row says: %s",
  async (titleKey) => {
    await renderScreen(
      configureStore({ reducer: { system: systemSlice.reducer } }),
      <DocumentModalStack
        screens={[{ name: StackScreen.AddTravelDocumentManual, component: Form, titleKey }]}
        testID="passport"
        closeButton={{ side: "right" }}
        params={{ deliveryId: "1", paxId: "1" }}
      />,
    );
    expect(screen.getByTestId(/passport_title$/)).toHaveTextContent("Anna's passport");
  },
);
