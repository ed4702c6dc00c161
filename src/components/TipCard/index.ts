export { TipCard } from "./TipCard";
