export { DayViewLoader as DayView } from "./DayViewLoader";
