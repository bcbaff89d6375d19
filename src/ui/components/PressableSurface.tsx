import { View } from "react-native";
import { Touchable, type TouchableProps } from "./Touchable";

interface PressableSurfaceProps extends TouchableProps {
  /** Without an action the surface is a plain box: browsers then don't offer it to the keyboard. */
  hasAction: boolean;
}

/** For rows and cards that may have an action. */
export const PressableSurface = ({
  hasAction,
  onPress,
  onLongPress,
  children,
  style,
  ...props
}: PressableSurfaceProps) => {
  if (hasAction) {
    return (
      <Touchable {...props} onPress={onPress} onLongPress={onLongPress} style={style}>
        {children}
      </Touchable>
    );
  }

  const atRest = { pressed: false };
  const { disabled: _disabled, hitSlop: _hitSlop, ...viewProps } = props;
  return (
    <View {...viewProps} style={typeof style === "function" ? style(atRest) : style}>
      {typeof children === "function" ? children(atRest) : children}
    </View>
  );
};
