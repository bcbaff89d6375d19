import { getBuildVariable } from "@/common/buildVariables";
import { addSymbolsBetween } from "@/common/texts";
import { testIdsCarryApplicationId } from "@/services/platform/platform";

type Part = string | number | false | null | undefined;

const getAndroidPrefix = () => `${getBuildVariable("APPLICATION_ID")}:id/`;

/** The identifier in the form in which the platform's automation finds it; its case stays. */
export const tID = (identifier: string | null | undefined): string | undefined => {
  if (!identifier) return undefined;
  const prefix = getAndroidPrefix();
  const bareIdentifier = identifier.startsWith(prefix)
    ? identifier.slice(prefix.length)
    : identifier;
  return testIdsCarryApplicationId ? prefix + bareIdentifier : bareIdentifier;
};

/** A list of parts is joined with "_" and lower-cased as a whole; a text keeps its case. */
export const generateTestID = (identifier: string | readonly Part[] | null | undefined) =>
  typeof identifier === "object" && identifier
    ? tID(addSymbolsBetween(identifier, "_"))?.toLowerCase()
    : tID(identifier);

export const getTestIDforScreen = (screenName: string | undefined, identifier?: string) =>
  screenName ? generateTestID([screenName, identifier]) : undefined;

interface ComponentIdentifier {
  screenName?: string;
  type?: "text" | "button" | "input" | "image" | "touchable" | "view" | "datePicker";
  component?: string;
  testID?: string;
}

export const getTestIDforComponent = ({
  screenName,
  type,
  component,
  testID,
}: ComponentIdentifier) =>
  type && testID ? generateTestID([screenName, type, component, testID]) : undefined;
