export { VisitTimerButton } from "./VisitTimerButton";
