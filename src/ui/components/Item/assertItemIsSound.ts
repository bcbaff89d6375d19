/*
 * Throws an error for the first rule that a row's props break, and returns nothing when they pass.
 */
import type { ItemProps } from "./ItemProps";

/** Reports a screen that asks for a row which can't be drawn. */
export const assertItemIsSound = (props: ItemProps) => {
  const { label, labelChildren, description, descriptionChildren } = props;
  // Goes by truthiness, so an empty label counts as none: { label: "" } throws, { label: "",
  // description: "x" } passes.
  if (!label && !labelChildren && !description && !descriptionChildren) {
    throw new Error("Item must have at least a label or a description");
  }
  if (props.rightChildren && props.rightIconName) {
    throw new Error("Item must have either rightChildren or rightIconName, not both");
  }
  if (props.leftChildren && props.leftIconName) {
    throw new Error("Item must have either leftChildren or leftIconName, not both");
  }
};
