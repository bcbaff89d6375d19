import { ModalScreen } from "@/navigation/routeNames";
import { getTestIDforComponent } from "@/ui/design-system/testIdentifiers";

type ComponentType = Parameters<typeof getTestIDforComponent>[0]["type"];

export const getCardTestID = (type: ComponentType, testID: string) =>
  getTestIDforComponent({ screenName: ModalScreen.BoardingPasses, type, testID });
