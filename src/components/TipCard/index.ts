export { messages } from "./messages";
export { TipCard, type TipCardProps, type TipCardSlide } from "./TipCard";
