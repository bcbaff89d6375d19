/*
 * Draws an icon of 24 by 24 that is black unless a fill is given; the caller's props also override
 * the size.
 */
import { Path, Svg, type SvgProps } from "react-native-svg";

const PassportIcon = (props: SvgProps) => (
  <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
    <Path
      fill={props.fill ?? "black"}
      d="M2 5H22V11.3H17.46A5.5 5.5 0 0 0 6.54 11.3H2ZM2 12.7H6.54A5.5 5.5 0 0 0 17.46 12.7H22V19H2ZM8.2 12A3.8 3.8 0 0 0 15.8 12A3.8 3.8 0 0 0 8.2 12Z"
    />
  </Svg>
);

export default PassportIcon;
