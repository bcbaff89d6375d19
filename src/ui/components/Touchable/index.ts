export { getTouchSlop } from "./getTouchSlop";
export { Touchable, type TouchableProps } from "./Touchable";
