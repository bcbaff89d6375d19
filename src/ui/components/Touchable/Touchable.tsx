import type { ComponentProps, ReactNode } from "react";
import {
  type Insets,
  Pressable,
  type PressableStateCallbackType,
  type ViewStyle,
} from "react-native";
import { isBrowser } from "@/services/platform/platform";
import { keyboardPressProps } from "../keyboardPressProps";
import { pressOnSpace } from "./pressOnSpace";
import { TouchArea } from "./TouchArea";

export interface TouchableProps extends ComponentProps<typeof Pressable> {
  hitSlop?: Insets;
  borderWidth?: number;
  /** For steps that come to a limit: the browser would drop the focus to the top of the page. Takes no `ref`. */
  keepsFocusWhenDisabled?: boolean;
}

const markAvailable = (element: unknown) =>
  (element as HTMLElement | null)?.removeAttribute("aria-disabled");
const markUnavailable = (element: unknown) =>
  (element as HTMLElement | null)?.setAttribute("aria-disabled", "true");

/** Only screen readers are told that it is disabled; for the browser it is a button that does nothing. */
const keepFocus = ({ disabled, onPress }: TouchableProps) => ({
  ref: disabled ? markUnavailable : markAvailable,
  disabled: false,
  onPress: disabled ? undefined : onPress,
});

/**
 * Without a level of its own the pressable lets its touch area lie below its neighbours. A double-click
 * would select text.
 */
const browserStyle = { zIndex: "auto", userSelect: "none" } as unknown as ViewStyle;

/** The browser's version would wait 50 ms before it shows a press, and knows no image buttons. */
const getBrowserProps = ({ accessibilityRole, onPress, disabled }: TouchableProps) => ({
  delayPressIn: 0,
  ...pressOnSpace(accessibilityRole),
  ...(accessibilityRole === "imagebutton" && { role: "button" as const }),
  ...(accessibilityRole === "link" && keyboardPressProps({ onPress, disabled })),
});

const draw = (
  children: TouchableProps["children"],
  state: PressableStateCallbackType,
): ReactNode => (typeof children === "function" ? children(state) : children);

/** The pressable that the kit's controls are made of: reacts at once and has its touch area everywhere. */
export const Touchable = ({
  children,
  style,
  borderWidth = 0,
  keepsFocusWhenDisabled = false,
  ...props
}: TouchableProps) => {
  if (!isBrowser) {
    return (
      <Pressable {...props} style={style}>
        {children}
      </Pressable>
    );
  }

  return (
    <Pressable
      {...props}
      {...getBrowserProps(props)}
      {...(keepsFocusWhenDisabled && keepFocus(props))}
      style={({ pressed }) => {
        const state = { pressed: pressed && !props.disabled };
        return [browserStyle, typeof style === "function" ? style(state) : style];
      }}
    >
      {(state) => (
        <>
          {props.hitSlop && !props.disabled && (
            <TouchArea slop={props.hitSlop} borderWidth={borderWidth} />
          )}
          {draw(children, state)}
        </>
      )}
    </Pressable>
  );
};
