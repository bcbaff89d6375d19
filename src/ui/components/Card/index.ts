export { Card, type CardProps } from "./Card";
export { ChevronRightCard } from "./ChevronRightCard";
