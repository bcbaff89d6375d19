import { generateTestID } from "@/ui/design-system/testIdentifiers";

interface Place {
  testID?: string;
  testIDContext?: string;
  index?: number;
}

/** The identifier of a composed element or, with `part`, of a part of it. */
export const getPartTestID = (
  element: string,
  { testID, testIDContext, index }: Place,
  part?: string,
) => generateTestID(testID ? [testID, index, part] : [testIDContext, element, index, part]);
