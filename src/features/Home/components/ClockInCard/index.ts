export { ClockInCard } from "./ClockInCard";
