export { messages } from "./messages";
export { TipCard } from "./TipCard";
