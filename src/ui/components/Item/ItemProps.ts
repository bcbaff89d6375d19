import type { ReactNode } from "react";
import type { AnyIconName } from "../Icon";
import type { TouchableProps } from "../Touchable";

type ItemSize = "large" | "small";

/** What the row shows. */
export interface ItemContentProps {
  label?: string;
  labelChildren?: ReactNode;
  description?: string;
  descriptionChildren?: ReactNode;
  leftIconName?: AnyIconName;
  leftChildren?: ReactNode;
  rightLabel?: string;
  rightIconName?: AnyIconName;
  /** A control at the end of the row. The row then takes every press, as the control does. */
  rightChildren?: ReactNode;
  /** The position in the list; part of every test identifier. */
  index?: number;
  size?: ItemSize;
  textPosition?: "descriptionDown" | "descriptionUp";
  testID?: string;
  /** Names the row in its test identifiers when it has none of its own. */
  testIDContext?: string;
}

export interface ItemProps extends ItemContentProps, Omit<TouchableProps, "children" | "testID"> {
  pressable?: boolean;
}
