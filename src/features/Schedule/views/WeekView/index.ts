export { ThreeDayViewHeader, WeekViewHeader } from "./WeekViewHeader";
export { ThreeDay, WeekViewLoader as WeekView } from "./WeekViewLoader";
